import type { ReactNode } from 'react';

import { Modal } from '@/components/modal';
import { Box } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

interface Props {
  title: string;
  onDismiss: () => void;
  hideTitle?: boolean;
  children?: ReactNode;
}

/** Fills the screen with what there is to know of a challenge. */
export const QuestDetailModal = ({ title, onDismiss, hideTitle = false, children }: Props) => (
  <Modal
    aria-label={title}
    backgroundColor="token.background-pattern"
    amplitudeEventData={{ modalAppearanceEventMessage: title }}
    onDismiss={onDismiss}
    header={
      hideTitle ? undefined : (
        <Header variant="headerTwo" size="xl" textAlign="center" my="$10" p="$4">
          {title}
        </Header>
      )
    }
  >
    <Box
      alignSelf="center"
      width={{ base: 'full', md: '75%' }}
      px="$4"
      py={hideTitle ? '$16' : '$0'}
    >
      {children}
    </Box>
  </Modal>
);
