import { useState } from 'react';

import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { MarkComponent } from '@/components/rich-text/blocks';
import { LinkBase } from '@/ruv/components/link-base';

import type { ShowTerms, Terms } from './use-terms';

/** A link within terms. One that lacks its target or its text isn't drawn. */
export const linkOptions: MarkComponent = ({ mark, children }) =>
  mark.href && children ? (
    <LinkBase isInline isUnderlined to={mark.href} color={Styles.color.black}>
      {children}
    </LinkBase>
  ) : null;

const SERIALIZERS = { marks: { link: linkOptions } };
const NO_TERMS: Terms = { heading: '', content: [] };

/** One dialog for all terms of a group of tiles and cards. */
export function useTermsDialog(): [dialog: React.ReactNode, onShowTermsModal: ShowTerms] {
  const [terms, setTerms] = useState(NO_TERMS);
  const [TermsDialog, openDialog] = useDialogModal({
    modalAppearanceEventMessage: 'Terms and Conditions',
  });
  const dialog = (
    <TermsDialog
      heading={terms.heading}
      body={<SanityBlockRenderer content={terms.content} serializers={SERIALIZERS} />}
    />
  );
  const showTerms: ShowTerms = (requested) => {
    setTerms(requested);
    openDialog();
  };
  return [dialog, showTerms];
}
