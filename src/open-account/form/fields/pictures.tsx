/*
 * Draws the buttons through which the applicant supplies pictures: a square, a compact one and a
 * wide card. A tap only calls the item's `onPick`, and nothing is stored here. Each button shows
 * the picture once its bytes are there and a placeholder until then.
 */
import { useEffect, useState } from 'preact/hooks';
import { Picture } from '../../../ui/picture.tsx';
import uploadAdd from '../../../ui/pictures/ic_oa_upload_add.svg?raw';
import statement from '../../../ui/pictures/ic_oa_upload_statement_bg1.svg?raw';
import { getTempDataField } from '../../model/oa-model.ts';
import type { FormItemCertificatePicker, FormItemImagePicker } from '../items.ts';
import { spaced } from './field-frame.tsx';
import styles from './pictures.module.css';

/** A small picture that the applicant supplies. */
export const FormImagePicker = ({ item }: { item: FormItemImagePicker }) => (
  <div style={spaced(item.padding)}>
    {item.title && <div class={styles.title}>{item.title}</div>}
    <button
      type="button"
      class={styles.square}
      aria-label={[item.title, item.key].filter(Boolean).join(' ')}
      onClick={() => item.onPick()}
    >
      {item.imageBytes ? (
        <Photo bytes={item.imageBytes} />
      ) : (
        <>
          <Picture svg={statement} class={styles.behind} />+
        </>
      )}
    </button>
  </div>
);

/** The photo of a document, or a drawing of what is to be photographed. */
export function FormCertificatePicker({ item }: { item: FormItemCertificatePicker }) {
  // The item carries just the key; the bytes lie in the temporary data.
  const bytes = getTempDataField<Uint8Array>(item.tempDataKey);
  const label = [item.title, item.key].filter(Boolean).join(' ');
  // The compact form has no wrapper, so `margin` matters for the card alone.
  if (item.isSimpleMode) {
    return (
      <button type="button" class={styles.small} aria-label={label} onClick={() => item.onPick()}>
        {bytes ? (
          <Photo bytes={bytes} />
        ) : (
          <>
            <Picture svg={item.placeholderImage} width={26} />
            {item.title}
          </>
        )}
      </button>
    );
  }
  return (
    <div style={{ padding: item.margin ?? '10px 20px' }}>
      <button
        type="button"
        class={`${styles.card} ${bytes ? styles.taken : ''}`}
        aria-label={label}
        onClick={() => item.onPick()}
      >
        {bytes ? (
          <Photo bytes={bytes} />
        ) : (
          <>
            <Picture svg={item.placeholderImage} class={styles.whole} />
            <span class={styles.ask}>
              <Picture svg={uploadAdd} width={40} />
              {item.title}
            </span>
          </>
        )}
      </button>
    </div>
  );
}

/** Shows bytes as they came from the camera. */
function Photo({ bytes }: { bytes: Uint8Array }) {
  // Empty until the effect has run, so the first render gives no image instead of one without an
  // address.
  const [url, setUrl] = useState('');
  useEffect(() => {
    // The blob names no media type; the browser recognises the image format from the bytes.
    const address = URL.createObjectURL(new Blob([bytes as BlobPart]));
    setUrl(address);
    // An object URL keeps its blob in memory until it is revoked, so this runs when the bytes
    // change and when the photo goes. The effect compares the array by identity: a new array gets
    // a new address, while writing into the old one doesn't update the picture.
    return () => URL.revokeObjectURL(address);
  }, [bytes]);
  return url ? <img src={url} alt="" /> : null;
}
