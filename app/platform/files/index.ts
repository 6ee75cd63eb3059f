import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';

import { device } from '../device';
import { assertPdf, PDF_HEAD_BYTES, type Files } from './types';

const PDF = 'application/pdf';
const GRANT_READ_PERMISSION = 1;

const DOCUMENTS = 'documents';
/** In the cache; the photo picker and the resizer choose their own names. */
const PERSONAL_FOLDERS = [DOCUMENTS, 'ImagePicker', 'ImageManipulator'];

const plainName = (name: string) => name.replace(/[^\w.-]|^\.+/g, '_');

export const files: Files = {
  exists: (uri) => new File(uri).exists,
  download: async (url, name) =>
    (await File.downloadFileAsync(url, new File(Paths.document, plainName(name)), { idempotent: true })).uri,
  async openDocument(url, name) {
    // Only the document opened last stays on the phone.
    const folder = new Directory(Paths.cache, DOCUMENTS);
    if (folder.exists) folder.delete();
    folder.create();
    const file = await File.downloadFileAsync(url, new File(folder, plainName(name)));
    assertPdf((await file.bytes()).subarray(0, PDF_HEAD_BYTES));
    const offer = () => shareAsync(file.uri, { mimeType: PDF, UTI: 'com.adobe.pdf' });
    if (device.os === 'ios') return offer();
    const intent = { data: file.contentUri, type: PDF, flags: GRANT_READ_PERMISSION };
    // Without a viewer it can still be saved or sent.
    await startActivityAsync('android.intent.action.VIEW', intent).catch(offer);
  },
  async forgetPersonal() {
    for (const name of PERSONAL_FOLDERS) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  },
  jpegData: async (uri) => `data:image/jpeg;base64,${await new File(uri).base64()}`,
  // React Native's FormData takes the file's description where a browser's takes its content.
  appendTo: async (form, field, file) => form.append(field, file as unknown as Blob),
};
