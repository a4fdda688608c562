/*
 * Lets a person at the preview play the camera, the file chooser and the document scanner. Each
 * exported function opens a native screen through show and gives its promise, which resolves to
 * what the chosen button or file passes to leave, or to null on going back. Sample pictures are
 * drawn only when their button is pressed, while a file of one's own passes on its bytes
 * unchanged.
 */
import type { HostValue } from '../../src/platform/codec.ts';
import { type Photo, photos, type Sample, samples } from '../samples.ts';
import { Answer, show } from './native-screens.tsx';
import { samplePicture } from './sample-pictures.ts';

const bytesOf = async (file: Blob) => new Uint8Array(await file.arrayBuffer());

interface FileInputProps {
  label: string;
  accept: string;
  onFile: (bytes: Uint8Array) => void;
}

const FileInput = ({ label, accept, onFile }: FileInputProps) => (
  <label>
    {label}
    <input
      type="file"
      accept={accept}
      onChange={async event => {
        // Undefined when the choice is emptied; then the screen stays open. The file is taken
        // before the await, since currentTarget is null once the event has been handled.
        const chosen = event.currentTarget.files?.[0];
        if (chosen) onFile(await bytesOf(chosen));
      }}
    />
  </label>
);

/** A picture of one's own, or one of the samples that recognition can read. */
export function picture() {
  // A plain variable is enough, because nothing drawn depends on it: the sample buttons read it
  // when pressed. The select is given no value, so it starts on the first key of photos, which
  // this has to match.
  let photo: Photo = 'Small';
  return show<Uint8Array>('Choose a picture', leave => (
    <>
      <label>
        Photo
        <select
          aria-label="Photo"
          onChange={event => {
            photo = event.currentTarget.value as Photo;
          }}
        >
          {Object.keys(photos).map(name => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <div class="samples">
        {Object.keys(samples).map(name => (
          <Answer
            key={name}
            text={name}
            onClick={async () => leave(await samplePicture(name as Sample, photo))}
          />
        ))}
      </div>
      <FileInput label="File" accept="image/*" onFile={leave} />
    </>
  ));
}

/**
 * One empty page, 200 by 200 units.
 */
const samplePdf =
  '%PDF-1.4\n1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj\n2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj\n3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 200 200]>>endobj\ntrailer<</Root 1 0 R>>\n%%EOF';

export const pdf = () =>
  show<Uint8Array>('Choose a PDF file', leave => (
    <>
      <Answer text="Sample" onClick={() => leave(new TextEncoder().encode(samplePdf))} />
      <FileInput label="File" accept="application/pdf" onFile={leave} />
    </>
  ));

/** The documents that can be scanned. */
const scans: [title: string, front: Sample, back: Sample][] = [
  ['Identity card', 'Identity card, front', 'Identity card, back'],
  ['Identity card, turned over', 'Identity card, back', 'Identity card, front'],
  ['Blurred picture', 'Blurred picture', 'Blurred picture'],
];

/**
 * The two sides are drawn one after the other, and the screen is left only when both are ready.
 * The answer holds them as front and back, as the row in scans names them.
 */
export const twoSides = () =>
  show<HostValue>('Scan your document', leave =>
    scans.map(([title, front, back]) => (
      <Answer
        key={title}
        text={title}
        onClick={async () =>
          leave({ front: await samplePicture(front), back: await samplePicture(back) })
        }
      />
    )),
  );
