import { Text, type TextProps } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { linkColor } from '@/theme/linkColor';
import { type AgreementPart, agreementParts } from './agreementParts';

interface Props extends Pick<TextProps, 'style' | 'onPress'> {
  /** The agreement sentence. */
  text: string;
  /** Given by the consent dialog: a link closes it first, and coming back from the linked page opens it again. */
  setShowPrivacyModal?: (isShown: boolean) => void;
}

/** The agreement sentence, in which the terms of use and the privacy policy are links. */
export function TextWithSpecialStyles({ text, setShowPrivacyModal, ...others }: Props) {
  const { t } = useI18nFormat();
  const open = (route: NonNullable<AgreementPart['route']>) => {
    setShowPrivacyModal?.(false);
    navigate(route, setShowPrivacyModal && { from: 'privacyModal' });
  };

  return (
    <Text {...others}>
      {agreementParts(text, t('login.register.usage'), t('login.register.privace')).map(
        ({ text: part, route }, index) =>
          route ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a sentence have no other identity
            <Text key={index} role="link" onPress={() => open(route)} style={{ color: linkColor }}>
              {part}
            </Text>
          ) : (
            part
          ),
      )}
    </Text>
  );
}
