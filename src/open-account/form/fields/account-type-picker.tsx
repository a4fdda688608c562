import { wordConnector } from '../../../strings/language.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { showBaseExplainDialog } from '../../../ui/dialog.tsx';
import { Picture } from '../../../ui/picture.tsx';
import cash from '../../../ui/pictures/ic_oa_cash_account.svg?raw';
import margin from '../../../ui/pictures/ic_oa_margin_account.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { isQVAU, isQVHK, isQVLX, isTUVO } from '../../model/license.ts';
import { isCASH } from '../../model/option-values.ts';
import { addTrack } from '../../model/track.ts';
import { CustomCheckboxContainer } from '../custom-checkbox-container.tsx';
import type { FormItemAccountTypePicker } from '../items.ts';
import text from '../text.module.css';
import { useField } from '../use-field.ts';
import styles from './account-type-picker.module.css';
import { FieldError, HelpButton, spaced } from './field-frame.tsx';

type Capability = 'CASH' | 'MARGIN';
const accounts: Record<Capability, { name: TextKey; picture: string; details: TextKey }> = {
  CASH: { name: 'oaCashAccount', picture: cash, details: 'oaTradeTypesTipsTuvoCash' },
  MARGIN: { name: 'oaMarginAccount', picture: margin, details: 'oaTradeTypesTipsTuvoMargin' },
};

function offered(license: string | null): Capability[] {
  if (isTUVO(license)) return ['CASH', 'MARGIN'];
  if (isQVAU(license)) return ['CASH'];
  if (isQVLX(license)) return ['MARGIN'];
  return ['MARGIN', 'CASH'];
}

/** Without an answer margin looks chosen, but nothing is stored before the applicant changes it. */
export function FormAccountTypePicker({ item }: { item: FormItemAccountTypePicker }) {
  const field = useField(item);
  const { license, enabled = true } = item;
  const chosen: Capability = isCASH(field.value.value) ? 'CASH' : 'MARGIN';

  const choose = (account: Capability) => {
    if (!enabled) {
      const only = t(accounts[chosen].name);
      showToast([t('oaCanOnlyChooseAccount'), only].join(wordConnector.value));
    } else if (account !== chosen) field.change(account);
  };

  return (
    <div style={spaced(item.padding)}>
      {!isTUVO(license) && (
        <div class={styles.heading}>
          {t('oaSelectOpenAccountType')}
          <HelpButton onTap={() => explain(license)} />
        </div>
      )}
      <div class={styles.cards}>
        {offered(license).map(account => {
          const { name, picture, details } = accounts[account];
          const checked = isQVAU(license) || account === chosen;
          const opened = isTUVO(license) && checked;
          return (
            <CustomCheckboxContainer
              key={account}
              checked={checked}
              onChanged={() => !opened && !isQVAU(license) && choose(account)}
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

function explain(license: string | null) {
  addTrack('开户-投资信息', '投资信息-账号类型问号');
  showBaseExplainDialog({
    title: t('oaSelectOpenAccountType'),
    content: explanation(license),
    buttonText: t('oaIKnow'),
    textAlign: 'start',
  });
}

function explanation(license: string | null): string {
  if (isQVAU(license)) return t('oaTradeTypesTipsAus');
  if (isQVHK(license)) return t('oaTradeTypesTipsHk');
  const all = t('oaTradeTypesTips');
  if (!isQVLX(license)) return all;
  // Margin alone, and without futures.
  return all.split(t('oaCashAccount'))[0]!.replace('和期货', '').replace('和期貨', '');
}
