import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { t } from '../../strings/text.ts';
import { OverlayTip } from '../../ui/overlay-tip.tsx';
import styles from './tips.module.css';

interface TipProps {
  tip: ComponentChildren;
  /** The field. The tip shows while it has the focus. */
  children: ComponentChildren;
}

function FieldTip({ tip, children }: TipProps) {
  const focused = useSignal(false);
  return (
    <div
      onFocusIn={() => {
        focused.value = true;
      }}
      onFocusOut={() => {
        focused.value = false;
      }}
    >
      <OverlayTip visible={focused} tip={tip}>
        {children}
      </OverlayTip>
    </div>
  );
}

interface CommonMessageTipProps {
  message: string;
  children: ComponentChildren;
}

/** Explains a field: `textItem(key, label, { builder: field => <CommonMessageTip …>{field}</…> })`. */
export const CommonMessageTip = ({ message, children }: CommonMessageTipProps) => (
  <FieldTip tip={message}>{children}</FieldTip>
);

interface DriveNumberTipProps {
  onViewExample(): void;
  children: ComponentChildren;
}

/** Explains which number of a driving licence is asked. */
export const DriveNumberTip = ({ onViewExample, children }: DriveNumberTipProps) => (
  <FieldTip
    tip={
      <button type="button" class={styles.example} onClick={() => onViewExample()}>
        {t('oaPleaseDrivingNumberTips')}
        <span>{t('oaViewExample')}</span>
      </button>
    }
  >
    {children}
  </FieldTip>
);
