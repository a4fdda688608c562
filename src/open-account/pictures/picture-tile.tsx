import { useEffect } from 'preact/hooks';
import { t } from '../../strings/text.ts';
import { Picture } from '../../ui/picture.tsx';
import check from '../../ui/pictures/ic_oa_check_select.svg?raw';
import uploadAdd from '../../ui/pictures/ic_oa_upload_add.svg?raw';
import uploadDelete from '../../ui/pictures/ic_oa_upload_delete.svg?raw';
import pdf from '../../ui/pictures/ic_oa_upload_pdf.svg?raw';
import { Spinner } from '../../ui/spinner.tsx';
import type { FormItemCustomContent } from '../form/items.ts';
import styles from './picture-tile.module.css';
import { isPdf } from './redraw.ts';
import { askedSlots, type PictureSlot } from './slot.ts';
import { usePhoto } from './use-photo.ts';

interface TileOptions {
  /**
   * "card" has the shape of an identity card, "tile" is 144 pixels wide, "thumbnail" 80. "card" by
   * default.
   */
  size?: 'card' | 'tile' | 'thumbnail';
  canDelete?: boolean;
}

type ItemOptions = TileOptions & { padding?: string };

/** Form items for all sides that the document has. */
export const pictureItems = (slots: readonly PictureSlot[], options?: ItemOptions) =>
  askedSlots(slots).map(slot => pictureItem(slot, options));

/** A picture slot as an item of a form. */
export const pictureItem = (
  slot: PictureSlot,
  { padding, ...options }: ItemOptions = {},
): FormItemCustomContent => ({
  kind: 'customContent',
  name: slot.key,
  ...(padding && { padding }),
  content: <PictureTile slot={slot} {...options} />,
});

/** Draws a picture slot: its hint, its picture, and how far the upload is. */
function PictureTile({
  slot,
  size = 'card',
  canDelete = false,
}: TileOptions & { slot: PictureSlot }) {
  const state = slot.state.value;
  const file = slot.picture.value;
  const address = slot.address.value;
  const isDocument = file ? isPdf(file) : !!address?.endsWith('pdf');
  const photo = usePhoto(isDocument ? null : file);
  useEffect(() => {
    slot.loadPreview();
  }, [slot, address]);
  const fileName = isDocument && address?.split('/').at(-1);
  const name = [slot.title(), fileName, state === 'delivered' && t('labelUploaded')];
  const look = [
    styles.picture,
    size === 'card' && !isDocument && styles.drawing,
    state !== 'empty' && styles.taken,
  ];

  return (
    <div class={`${styles.frame} ${styles[size]}`} aria-busy={state === 'sending'}>
      {size === 'thumbnail' && <div class={styles.title}>{slot.title()}</div>}
      <div class={styles.area}>
        <button
          type="button"
          class={look.filter(Boolean).join(' ')}
          id={slot.key}
          aria-label={name.filter(Boolean).join(' ')}
          onClick={() => slot.pick()}
        >
          {photo.url ? (
            <img src={photo.url} alt="" onError={photo.giveUp} />
          ) : (
            <>
              <Picture svg={isDocument ? pdf : slot.hint()} class={styles.hint} />
              <span class={styles.ask}>
                {size === 'card' && state === 'empty' && <Picture svg={uploadAdd} width={40} />}
                {size !== 'thumbnail' && (fileName || slot.title())}
              </span>
            </>
          )}
        </button>
        {state === 'sending' && (
          <span class={styles.cover} role="img" aria-label={t('labelLoading')}>
            <Spinner />
          </span>
        )}
        {state === 'failed' && (
          <span class={styles.cover}>
            <button
              type="button"
              aria-describedby={slot.key}
              class={styles.retry}
              onClick={() => slot.deliver()}
            >
              {t('retry')}
            </button>
          </span>
        )}
        {state === 'delivered' && !canDelete && <Picture svg={check} class={styles.check} />}
        {state !== 'empty' && canDelete && (
          <button
            type="button"
            class={styles.delete}
            aria-label={t('labelClear')}
            aria-describedby={slot.key}
            onClick={() => slot.clear()}
          >
            <Picture svg={uploadDelete} width={14} />
          </button>
        )}
      </div>
    </div>
  );
}
