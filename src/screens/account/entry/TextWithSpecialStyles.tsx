import { Text, type TextProps } from 'react-native';
import { TextLink } from '@/components/kit/TextLink';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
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
            <TextLink key={index} onPress={() => open(route)}>
              {part}
            </TextLink>
          ) : (
            part
          ),
      )}
    </Text>
  );
}
