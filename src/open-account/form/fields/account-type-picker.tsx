import { wordConnector } from '../../../strings/language.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { Picture } from '../../../ui/picture.tsx';
import cash from '../../../ui/pictures/ic_oa_cash_account.svg?raw';
import margin from '../../../ui/pictures/ic_oa_margin_account.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import type { Capability } from '../../model/account-capability.ts';
import { CustomCheckboxContainer } from '../custom-checkbox-container.tsx';
import type { FormItemAccountTypePicker } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import styles from './account-type-picker.module.css';
import { FieldError, HelpButton, spaced } from './field-frame.tsx';
import { radioKeys } from './radio-keys.ts';

const accounts: Record<Capability, { name: TextKey; picture: string; details: TextKey }> = {
  CASH: { name: 'oaCashAccount', picture: cash, details: 'oaTradeTypesTipsTuvoCash' },
  MARGIN: { name: 'oaMarginAccount', picture: margin, details: 'oaTradeTypesTipsTuvoMargin' },
};

/** Without a stored answer margin is ticked. Only a tap stores one. */
export function FormAccountTypePicker({ item }: { item: FormItemAccountTypePicker }) {
  const field = useField(item);
  const { accounts: offered, onExplain, enabled = true } = item;
  const isOnly = offered.length === 1;
  const chosen: Capability = field.value.value === 'CASH' ? 'CASH' : 'MARGIN';

  const choose = (account: Capability) => {
    if (!enabled) {
      const only = t(accounts[chosen].name);
      showToast([t('oaCanOnlyChooseAccount'), only].join(wordConnector.value));
    } else if (account !== chosen) field.change(account);
  };

  return (
    <div style={spaced(item.padding)}>
      {onExplain && (
        <div class={styles.heading}>
          {t('oaSelectOpenAccountType')}
          <HelpButton onTap={onExplain} />
        </div>
      )}
      <div
        {...radioKeys}
        role="radiogroup"
        aria-label={t('oaSelectOpenAccountType')}
        class={styles.cards}
      >
        {offered.map(account => {
          const { name, picture, details } = accounts[account];
          const checked = isOnly || account === chosen;
          const opened = !onExplain && checked;
          return (
            <CustomCheckboxContainer
              key={account}
              checked={checked}
              onChanged={() => !opened && !isOnly && choose(account)}
            >
              <span class={styles.card}>
                <span class={`${text.label} ${styles.row} ${enabled ? '' : styles.locked}`}>
                  <Picture svg={picture} width={24} />
                  {t(name)}
                </span>
                {opened && <span class={styles.details}>{t(details)}</span>}
              </span>
            </CustomCheckboxContainer>
          );
        })}
      </div>
      <FieldError of={field} />
    </div>
  );
}
