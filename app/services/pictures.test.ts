/*
 * Checks when `getCachedImage` downloads and when it answers with the copy it remembers.
 */
import { files } from '@/platform/files';

import { getCachedImage } from './pictures';

test('a picture is downloaded once, and again after a failure or when its file has gone', async () => {
  const address = 'https://pictures.test/1/cover.jpg';
  const download = jest.spyOn(files, 'download').mockResolvedValue('file:///copy.jpg');
  const exists = jest.spyOn(files, 'exists').mockReturnValue(true);
  jest.spyOn(console, 'log').mockImplementation(() => {});

  download.mockRejectedValueOnce(new Error('404'));
  await expect(getCachedImage(address)).rejects.toThrow('404');

  // The failed download left nothing remembered. These two calls share one download and the next
  // finds its file, which makes two in all.
  await Promise.all([getCachedImage(address), getCachedImage(address)]);
  expect(await getCachedImage(address)).toBe('file:///copy.jpg');
  expect(download).toHaveBeenCalledTimes(2);

  // A remembered file that no longer exists counts as none.
  exists.mockReturnValue(false);
  await getCachedImage(address);
  expect(download).toHaveBeenCalledTimes(3);
});
