import type { ComponentChildren } from 'preact';
import { t } from '../../../strings/text.ts';
import { Button } from '../../../ui/button.tsx';
import { showToast } from '../../../ui/toast.ts';
import { usePhoto } from '../../pictures/use-photo.ts';
import type { Signature } from './signature.ts';
import { SignaturePad } from './signature-pad.tsx';
import styles from './signature-sheet.module.css';

interface SignatureSheetProps {
  signature: Signature;
  heading: ComponentChildren;
  /** The stored signature, shown in place of the pad until it is rewritten. */
  picture?: Uint8Array | null;
  onUnreadable?: () => void;
  onRewrite?: () => void;
  /** Runs only if there is a signature. */
  onFinish: () => void;
  /** May set "--bar", the height of the bar above the sheet. */
  class?: string | undefined;
}

/** Fills the screen below its bar. On an upright phone it lies sideways. */
export function SignatureSheet({
  signature,
  heading,
  picture = null,
  onUnreadable,
  onRewrite,
  onFinish,
  class: own = '',
}: SignatureSheetProps) {
  const { url } = usePhoto(picture);
  const isEmpty = !signature.points.value.length;
  return (
    <div class={`${styles.place} ${own}`}>
      <div class={styles.sheet}>
        <p class={styles.heading}>{heading}</p>
        <div class={styles.pad}>
          {url ? (
            <img src={url} alt={t('oaYouSign')} onError={onUnreadable} />
          ) : (
            <>
              <SignaturePad signature={signature} />
              {isEmpty && <p aria-hidden="true">{t('oaHandSigTips')}</p>}
            </>
          )}
        </div>
        <div class={styles.buttons}>
          <Button
            kind="outline"
            onTap={() => {
              signature.points.value = [];
              onRewrite?.();
            }}
          >
            {t('oaRewrite')}
          </Button>
          <Button
            onTap={() => {
              if (picture || !isEmpty) onFinish();
              else showToast(t('oaPleaseInputSignName'), { turned: true });
            }}
          >
            {t('oaFinish')}
          </Button>
        </div>
      </div>
    </div>
  );
}
