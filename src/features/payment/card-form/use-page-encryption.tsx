import { useState } from 'react';

import { SafetechEncryption } from '@/platform/page-encryption';
import type {
  PageEncryptionResult,
  PageEncryptionSettings,
} from '@/platform/page-encryption/types';

import { getPageEncryptionSettings } from './page-encryption-settings';

interface Job {
  settings: PageEncryptionSettings | undefined;
  cardNumber: string;
  cvv: string;
  resolve: (result: PageEncryptionResult) => void;
  reject: (error: Error) => void;
}

/** Encrypts cards for the other processor. `encryptionView` has to be on the screen meanwhile. */
export function usePageEncryption() {
  const [job, setJob] = useState<Job>();
  const encryptCard = (card: Pick<Job, 'cardNumber' | 'cvv'>) =>
    new Promise<PageEncryptionResult>((resolve, reject) =>
      setJob({ ...card, settings: getPageEncryptionSettings(), resolve, reject }),
    ).finally(() => setJob(undefined));
  const encryptionView = job ? (
    <SafetechEncryption
      settings={job.settings}
      cardNumber={job.cardNumber}
      cvv={job.cvv}
      onResult={job.resolve}
      onError={({ error }) => job.reject(new Error(error))}
    />
  ) : null;
  return { encryptCard, encryptionView };
}
