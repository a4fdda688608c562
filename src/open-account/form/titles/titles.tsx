import { t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import arrowDown from '../../../ui/pictures/ic_base_arrow_down.svg?raw';
import arrowUp from '../../../ui/pictures/ic_base_arrow_up.svg?raw';
import camera from '../../../ui/pictures/ic_oa_camera.svg?raw';
import locationIcon from '../../../ui/pictures/ic_oa_location.svg?raw';
import primaryTitleIcon from '../../../ui/pictures/ic_oa_primary_title_icon.svg?raw';
import { spaced } from '../fields/field-frame.tsx';
import type {
  FormItemCustomContent,
  FormItemHint,
  FormItemPrimaryTitle,
  FormItemPrimaryTitleFoldable,
  FormItemText,
  FormItemTextDesc,
} from '../items.ts';
import text from '../text.module.css';
import { RichText } from './rich-text.tsx';
import styles from './titles.module.css';

interface PrimaryTitleProps {
  item: FormItemPrimaryTitle;
  /** The applicant's location, if it is to be shown. */
  place?: string | null;
}

export function FormPrimaryTitle({ item, place = null }: PrimaryTitleProps) {
  const { title, subtitle, textStyle, onClickFormField, onClickFormField2 } = item;
  const content = (
    <>
      {title}
      {onClickFormField && <Picture class={styles.after} svg={primaryTitleIcon} width={18} />}
    </>
  );
  return (
    <>
      <div
        class={`${styles.title} ${item.narrow ? styles.narrow : ''}`}
        style={spaced(item.padding)}
      >
        <h2 style={textStyle}>
          {onClickFormField ? (
            <button type="button" class={styles.asking} onClick={() => onClickFormField()}>
              {content}
            </button>
          ) : (
            content
          )}
        </h2>
        {onClickFormField2 && (
          <button
            type="button"
            class={styles.camera}
            aria-label={t('oaOcrButtonShoot')}
            onClick={() => onClickFormField2()}
          >
            <Picture svg={camera} width={24} />
          </button>
        )}
      </div>
      {subtitle && <p class={styles.subtitle}>{subtitle}</p>}
      {place && item.showLocation !== false && (
        <div class={styles.location}>
          <Picture svg={locationIcon} width={14} />
          {place}
        </div>
      )}
    </>
  );
}

/** A title among the items. Only the page's own shows the location. */
export const SectionTitle = ({ item }: { item: FormItemPrimaryTitle }) => (
  <FormPrimaryTitle item={item} />
);

export const FormPrimaryTitleFoldable = ({ item }: { item: FormItemPrimaryTitleFoldable }) => (
  <h3 style={spaced(item.padding)}>
    <button
      type="button"
      class={`${text.value} ${styles.foldable}`}
      aria-expanded={!item.folded}
      onClick={() => item.onFold()}
    >
      <span class={styles.fills}>{item.title}</span>
      <Picture svg={item.folded ? arrowDown : arrowUp} width={16} />
    </button>
  </h3>
);

export function FormHint({ item }: { item: FormItemHint }) {
  const { richTextSpans, highlight } = item;
  return (
    <div style={spaced(item.padding)}>
      <p class={`${styles.hint} ${highlight ? styles.highlight : ''}`} style={item.titleStyle}>
        {richTextSpans?.length ? <RichText spans={richTextSpans} /> : item.title}
      </p>
    </div>
  );
}

export function FormText({ item }: { item: FormItemText }) {
  const { onClick } = item;
  const content = (
    <>
      <span class={styles.fills} style={item.textStyle}>
        {item.title}
      </span>
      {item.icon && <Picture svg={item.icon} width={18} />}
    </>
  );
  return onClick ? (
    <button type="button" class={styles.text} onClick={() => onClick()}>
      {content}
    </button>
  ) : (
    <div class={styles.text}>{content}</div>
  );
}

export const FormTextDesc = ({ item }: { item: FormItemTextDesc }) => (
  <div class={styles.heading} style={{ marginTop: `${item.marginTop ?? 0}px` }}>
    {item.title && <h3 style={item.titleStyle}>{item.title}</h3>}
    {item.desc && (
      <button type="button" onClick={() => item.onClickDesc?.()}>
        {item.desc}
      </button>
    )}
  </div>
);

export const FormCustomContent = ({ item }: { item: FormItemCustomContent }) => (
  <div style={spaced(item.padding)}>{item.content}</div>
);
