import { openWeb } from '../../common/open-web.ts';
import { t } from '../../strings/text.ts';
import { hint } from '../form/builders.ts';
import { getRegularTextStyle } from '../form/text-styles.ts';

/** A link to an example of the document's picture. */
export const viewExample = (url: () => string, onTap = () => {}) =>
  hint(t('oaViewExample'), {
    richTextSpans: [
      {
        text: t('oaViewExample'),
        style: getRegularTextStyle('B5', 12),
        onTap() {
          onTap();
          openWeb(url());
        },
      },
    ],
  });
