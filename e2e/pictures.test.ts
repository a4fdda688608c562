import { expect, test } from 'vitest';
import { tapTwice } from './fingers.ts';
import { openPhone, type Phone } from './phone.ts';

async function openPictures() {
  const phone = await openPhone();
  const url = new URL('preview/forms.html', phone.url);
  url.search = `${new URL(phone.url).search}&form=pictures`;
  await phone.page.goto(url.href);
  return phone;
}

/** As a phone held upright gives it: 12 megapixels that lie on their side, with a mark that says so. */
const uprightPhoto = ({ page }: Phone) =>
  page.evaluate(async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 });
    const context = canvas.getContext('2d')!;
    const noise = context.createImageData(1000, 1000);
    for (let at = 0; at < noise.data.length; at++) noise.data[at] = Math.random() * 255;
    context.putImageData(noise, 1000, 1000);
    // the left end is the upper one
    context.fillStyle = 'red';
    context.fillRect(0, 0, 500, 3000);
    const blob = await new Promise<Blob | null>(done => canvas.toBlob(done, 'image/jpeg', 1));
    const jpeg = new Uint8Array(await blob!.arrayBuffer());
    const turned = [
      ...[0xff, 0xe1, 0, 34, 0x45, 0x78, 0x69, 0x66, 0, 0, 0x4d, 0x4d, 0, 42, 0, 0, 0, 8, 0, 1],
      ...[0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, 6, 0, 0, 0, 0, 0, 0],
    ];
    let text = '';
    for (const byte of [...jpeg.subarray(0, 2), ...turned, ...jpeg.subarray(2)])
      text += String.fromCharCode(byte);
    return btoa(text);
  });

const choose = ({ page }: Phone, buffer: Buffer, mimeType = 'image/jpeg') =>
  page.getByLabel('File', { exact: true }).setInputFiles({ name: 'file', mimeType, buffer });

const uploads = async (phone: Phone) =>
  (await phone.bodies('-certificate')).map(({ file }) => file as { size: number; type: string });

test('a photo stands upright and small, whatever the line does', async () => {
  const phone = await openPictures();
  const { page } = phone;
  const photo = Buffer.from(await uprightPhoto(phone), 'base64');
  expect(photo.length).toBeGreaterThan(1_000_000);
  const tile = page.getByRole('button', { name: 'Front of the card' });

  await phone.spoil({ path: 'user-certificate', kind: 'html' });
  await tapTwice(phone, tile);
  await page.getByRole('button', { name: 'Take a photo' }).tap();
  await phone.expectSaved('Told before the pictures');
  await choose(phone, photo);
  await page.getByRole('button', { name: 'Retry' }).tap();
  await expect.poll(async () => (await uploads(phone)).length).toBe(2);
  await page.getByRole('button', { name: 'Front of the card Uploaded' }).waitFor();
  expect((await uploads(phone))[1]!.size).toBeLessThan(photo.length / 2);

  const seen = await tile.locator('img').evaluate((image: HTMLImageElement) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 18, height: 24 });
    const context = canvas.getContext('2d')!;
    context.drawImage(image, 0, 0, 18, 24);
    const [red] = context.getImageData(9, 0, 1, 1).data;
    return [image.naturalWidth, image.naturalHeight, red! > 200];
  });
  expect(seen).toEqual([1800, 2400, true]);

  // the way back from the camera without a picture
  await tile.tap();
  await page.getByRole('button', { name: 'Take a photo' }).tap();
  await page.getByRole('button', { name: '‹ Back' }).tap();
  expect(await tile.locator('img').count()).toBe(1);
  await phone.expectAccessible();
  await phone.close();
});

test('a letter may be a PDF, and goes with its button', async () => {
  const phone = await openPictures();
  const { page } = phone;
  const tile = page.getByRole('button', { name: 'Letter' });
  await tile.tap();
  await page.getByRole('button', { name: 'Upload a file' }).tap();
  await choose(phone, Buffer.from('%PDF-1.4'), 'application/pdf');
  await expect.poll(() => uploads(phone)).toMatchObject([{ type: 'application/pdf' }]);
  await page.getByRole('button', { name: 'Clear' }).tap();
  await page.getByRole('button', { name: 'Clear' }).waitFor({ state: 'hidden' });
  await phone.close();
});

test('ten retakes, by double taps, open ten cameras and leave one picture in memory', async () => {
  const phone = await openPictures();
  const { page } = phone;
  await page.evaluate(() => {
    const open = new Set<string>();
    Object.assign(window, { open });
    const { createObjectURL, revokeObjectURL } = URL;
    URL.createObjectURL = file => {
      const url = createObjectURL.call(URL, file);
      open.add(url);
      return url;
    };
    URL.revokeObjectURL = url => {
      open.delete(url);
      revokeObjectURL.call(URL, url);
    };
  });
  const tile = page.getByRole('button', { name: 'Proof' });
  const webp = await page.evaluate(() => document.createElement('canvas').toDataURL('image/webp'));
  const photo = Buffer.from(webp.split(',')[1]!, 'base64');
  for (let time = 1; time <= 10; time++) {
    await tile.evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await choose(phone, photo);
    await expect.poll(async () => (await uploads(phone)).length).toBe(time);
  }
  expect(await phone.sent('openNativeUploadPicProcess')).toHaveLength(10);
  await tile.locator('img').waitFor();
  const openUrls = () => page.evaluate(() => (window.open as unknown as Set<string>).size);
  await expect.poll(openUrls).toBe(1);
  await phone.close();
});
