import { Text } from 'react-native';
import { DialogText } from '@/components/kit/dialogs/DialogText';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { ask } from './questions';

interface Deletion {
  title: string;
  /** What is lost with it. */
  text: string;
  /** What is deleted: "Device name" and that name. */
  label: string;
  name?: string;
  work: () => Promise<unknown>;
}

/** Asks before something is deleted or unbound, and does it; false unless that has succeeded. */
export const askToDelete = ({ title, text, label, name, work }: Deletion): Promise<boolean> =>
  ask({
    title,
    text: (
      <>
        <DialogText color={themeV1.fontSecondary}>{text}</DialogText>
        <Text style={styles.line}>
          {label}: <Text style={styles.name}>{name || '--'}</Text>
        </Text>
      </>
    ),
    isDestructive: true,
    work,
  });

const styles = myStyleSheet.create({
  line: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center', color: themeV1.fontSecondary },
  name: { fontWeight: 'bold', color: themeV1.fontPrimary },
});
