/*
 * Shows a sheet to sign on and hands the result to the Flutter host. Finishing turns the signature
 * into PNG bytes, uploads them and closes the page with the picture's address. The loading view is
 * drawn for as long as `cover` has a value.
 */
import { useEffect, useState } from 'preact/hooks';
import { closeFlutterPage } from '../../platform/corvan-trade-plugin.ts';
import { t } from '../../strings/text.ts';
import { LoadingView } from '../../ui/loading-view.tsx';
import { Page } from '../../ui/page.tsx';
import type { RouteParams } from '../../ui/screens.ts';
import { createLoads } from '../flow/loads.ts';
import { createSignature, toPngBytes } from '../sections/hand-signature/signature.ts';
import { SignatureSheet } from '../sections/hand-signature/signature-sheet.tsx';
import { uploadPicWithData } from '../service/application-operations.ts';
import styles from './ipo-hand-signature.module.css';

/** Takes a single signature for the host and returns the picture's address. */
export default function IpoHandSignaturePage({ params }: { params: RouteParams }) {
  // The function itself is passed, so it runs on the first drawing only and later drawings keep
  // the same signature.
  const [signature] = useState(createSignature);
  const [{ cover, load }] = useState(() => createLoads(() => true));
  // the first drawing is part of the page and doesn't know the host's title
  const [isOpen, setOpen] = useState(false);
  useEffect(() => setOpen(true), []);

  const finish = () => {
    // A second tap while a load covers the page would upload the signature again.
    if (cover.peek()) return;
    load(async () => {
      const reply = await uploadPicWithData(await toPngBytes(signature));
      // After a failed upload the page stays open with the signature, so finishing can be tried
      // again.
      if (reply.isSuccess) await closeFlutterPage({ ipoSignatureUrl: reply.data?.url });
      return reply;
    }, 'toast');
  };
  return (
    <>
      <Page title={isOpen ? String(params?.pageTitle ?? t('ipoSignatureTitle')) : ''}>
        <SignatureSheet
          class={styles.sheet}
          heading={<strong class={styles.heading}>{t('oaYouSign')}</strong>}
          signature={signature}
          onFinish={finish}
        />
      </Page>
      {cover.value && <LoadingView />}
    </>
  );
}
