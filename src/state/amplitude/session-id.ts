import { crashReporter } from '@/platform/crash-reporter';
import { Header, setHeaders } from '@/remote/graphql/headers';
import { addContext } from '@/utils/datadog';

/** One session id for analytics, logs, crash reports and every request. */
export function shareSessionId(id: string): void {
  addContext('amplitudeSession', id);
  crashReporter.setAttributes({ amplitudeSession: id });
  setHeaders(Header.SESSION_ID, id);
}
