import { Platform } from 'react-native';
import { feedBack } from '@/api/accountApi';
import { build } from '@/core/config/build';
import { scriptVersion } from '@/core/format/scriptVersion';
import { mimeType } from '@/platform/mimeType';
import { toPart } from '@/platform/upload';

interface Feedback {
  content: string;
  contact: string;
  /** Addresses of files on the phone. */
  pictures: string[];
}

/** Sends what the user reports, with the version that it is about. */
export async function sendFeedback({ content, contact, pictures }: Feedback): Promise<void> {
  const form = new FormData();
  form.append('comment', content);
  form.append('telEmail', contact);
  form.append('terminal', `${build.APP_NAME}[${scriptVersion}]-${Platform.OS}`);
  for (const uri of pictures) {
    const name = uri.slice(uri.lastIndexOf('/') + 1);
    form.append('files', await toPart({ uri, name, type: mimeType(name) }));
  }
  await feedBack(form);
}
