import { t } from '../../../strings/text.ts';
import { spaced } from '../fields/field-frame.tsx';
import type {
  FormItemCustomContent,
  FormItemHint,
  FormItemPrimaryTitle,
  FormItemPrimaryTitleFoldable,
  FormItemText,
  FormItemTextDesc,
} from '../items.ts';
import { Picture } from '../pictures.tsx';
import text from '../text.module.css';
import { RichText } from './rich-text.tsx';
import styles from './titles.module.css';

export function FormPrimaryTitle({ item }: { item: FormItemPrimaryTitle }) {
  const { title, subtitle, textStyle, onClickFormField, onClickFormField2 } = item;
  const asksFor = onClickFormField2 ? undefined : onClickFormField;
  const content = (
    <>
      {title}
      {asksFor && <Picture name="ic_oa_primary_title_icon" />}
    </>
  );
  return (
    <>
      <div class={styles.title} style={spaced(item.padding)}>
        <h2 style={textStyle}>
          {asksFor ? (
            <button type="button" onClick={() => asksFor()}>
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
            <Picture name="ic_oa_camera" size={24} />
          </button>
        )}
      </div>
      {subtitle && <p class={styles.subtitle}>{subtitle}</p>}
    </>
  );
}

export const FormPrimaryTitleFoldable = ({ item }: { item: FormItemPrimaryTitleFoldable }) => (
  <h3 class={styles.section} style={spaced(item.padding)}>
    <button
      type="button"
      class={`${text.value} ${styles.foldable}`}
      aria-expanded={!item.folded}
      onClick={() => item.onFold()}
    >
      <span>{item.title}</span>
      <Picture name={item.folded ? 'ic_base_arrow_down' : 'ic_base_arrow_up'} size={16} />
    </button>
  </h3>
);

export function FormHint({ item }: { item: FormItemHint }) {
  const { richTextSpans, highlight, highlightColor: background } = item;
  return (
    <div style={spaced(item.padding)}>
      <p
        class={`${styles.hint} ${highlight ? styles.highlight : ''}`}
        style={{ ...item.titleStyle, ...(highlight && background && { background }) }}
      >
        {richTextSpans?.length ? <RichText spans={richTextSpans} /> : item.title}
      </p>
    </div>
  );
}

export function FormText({ item }: { item: FormItemText }) {
  const { onClick } = item;
  const content = (
    <>
      <span style={item.textStyle}>{item.title}</span>
      {item.icon && <Picture name={item.icon} />}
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
    <h3 style={item.titleStyle}>{item.title}</h3>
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
