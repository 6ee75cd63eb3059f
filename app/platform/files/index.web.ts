/*
 * Gives the browser the file operations of a phone. Downloads become blob addresses, which can be
 * fetched like remote ones, so one helper reads both.
 */
import { record } from '../standIn';
import { assertPdf, PDF_HEAD_BYTES, type Files } from './types';

// A download lives as long as the page.
const downloads = new Set<string>();

async function contentOf(url: string): Promise<Blob> {
  const reply = await fetch(url);
  // `fetch` also resolves for a status such as 404, so the failure has to be raised here.
  if (!reply.ok) throw new Error(`The download failed with status ${reply.status}.`);
  return reply.blob();
}

export const files: Files = {
  exists: (uri) => downloads.has(uri),
  async download(url, name) {
    const uri = URL.createObjectURL(await contentOf(url));
    downloads.add(uri);
    record('files', 'download', { url, name });
    return uri;
  },
  async openDocument(url, name) {
    const content = await contentOf(url);
    // Checked before anything is recorded or opened; only the head is copied out of the blob.
    assertPdf(new Uint8Array(await content.slice(0, PDF_HEAD_BYTES).arrayBuffer()));
    record('files', 'openDocument', { name, type: content.type, size: content.size });
    Object.assign(document.createElement('a'), { href: URL.createObjectURL(content), download: name }).click();
  },
  forgetPersonal: async () => record('files', 'forgetPersonal'),
  async jpegData(uri) {
    const bytes = new Uint8Array(await (await contentOf(uri)).arrayBuffer());
    // `btoa` wants one character per byte, so the bytes are mapped singly.
    return `data:image/jpeg;base64,${btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))}`;
  },
  async appendTo(form, field, { uri, name, type }) {
    form.append(field, new Blob([await (await contentOf(uri)).arrayBuffer()], { type }), name);
  },
};
