import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { DownArrow } from '../kit/DownArrow';
import { FormInput } from '../kit/FormInput';
import { choose } from '../kit/questions';
import { installPositions } from './deviceCodes';

interface InstallPositionProps {
  value?: number | null;
  errMessage?: string;
  onChange: (position: number) => void;
}

/** Where a smart meter measures. */
export function InstallPosition({ value, errMessage, onChange }: InstallPositionProps) {
  const { t } = useI18nFormat();
  const position = installPositions.find(({ id }) => id === value);

  const choosePosition = async () => {
    const options = installPositions.map(({ id, name, desc }) => ({ id, name: t(name), desc: t(desc) }));
    const chosen = await choose(options, ({ id }) => id === value);
    if (chosen) onChange(chosen.id);
  };

  return (
    <View>
      <FormInput
        labelText={t('installPosition')}
        isRequired
        placeholder={t('selectPlease')}
        value={position && t(position.name)}
        errMessage={errMessage}
        rightIcon={DownArrow}
        onPress={choosePosition}
      />
      {position && <Text style={styles.description}>{t(position.desc)}</Text>}
    </View>
  );
}

const styles = myStyleSheet.create({
  // In the room that the field keeps for its message.
  description: { marginTop: -14, fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
