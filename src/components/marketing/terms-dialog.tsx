import { createContext, use, useState } from 'react';

import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { SanityBlockRenderer } from '@/components/rich-text';
import type { MarkComponent } from '@/components/rich-text/blocks';
import { LinkBase } from '@/ruv/components/link-base';
import { noop } from '@/utils/noop';
import { isExternalLink } from '@/utils/routing/is-external-link';

import type { ShowTerms, Terms } from './use-terms';

const CloseTermsContext = createContext<() => void>(noop);

/**
 * A link within terms. One that lacks its target or its text isn't drawn. The terms would lie over a
 * page of the app, and close.
 */
export const linkOptions: MarkComponent = function TermsLink({ mark, children }) {
  const closeTerms = use(CloseTermsContext);
  return mark.href && children ? (
    <LinkBase
      isInline
      isUnderlined
      to={mark.href}
      onPress={isExternalLink(mark.href) ? undefined : closeTerms}
      color={Styles.color.black}
    >
      {children}
    </LinkBase>
  ) : null;
};

const SERIALIZERS = { marks: { link: linkOptions } };
const NO_TERMS: Terms = { heading: '', content: [] };

/** One dialog for all terms of a group of tiles and cards. */
export function useTermsDialog(): [dialog: React.ReactNode, onShowTermsModal: ShowTerms] {
  const [terms, setTerms] = useState(NO_TERMS);
  const [TermsDialog, openDialog, , closeDialog] = useDialogModal({
    modalAppearanceEventMessage: 'Terms and Conditions',
  });
  const dialog = (
    <CloseTermsContext value={closeDialog}>
      <TermsDialog
        heading={terms.heading}
        body={<SanityBlockRenderer content={terms.content} serializers={SERIALIZERS} />}
      />
    </CloseTermsContext>
  );
  const showTerms: ShowTerms = (requested) => {
    setTerms(requested);
    openDialog();
  };
  return [dialog, showTerms];
}
