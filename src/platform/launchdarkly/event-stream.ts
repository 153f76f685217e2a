export interface EventStream {
  close(): void;
}

const LONGEST_PAUSE_MS = 60_000;

/**
 * Server-sent events with request headers, which the browser's own reader can't send and React
 * Native's fetch can't stream: a request whose text is read while it grows. It opens anew when the
 * connection ends, with longer pauses while it keeps failing.
 */
export function openEventStream({
  url,
  headers,
  onEvent,
}: {
  url: string;
  headers: Record<string, string>;
  onEvent: (name: string, data: string) => void;
}): EventStream {
  let request: XMLHttpRequest | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;
  let isClosed = false;

  const open = () => {
    if (isClosed) return;
    let read = 0;
    const current = new XMLHttpRequest();
    request = current;
    current.open('GET', url);
    for (const [name, value] of Object.entries(headers)) current.setRequestHeader(name, value);
    current.setRequestHeader('accept', 'text/event-stream');
    current.onprogress = () => {
      const end = current.responseText.lastIndexOf('\n\n') + 2;
      if (end <= read || current.status !== 200) return;
      failures = 0;
      const blocks = current.responseText.slice(read, end).split('\n\n');
      read = end;
      for (const block of blocks) if (block.trim()) dispatch(block, onEvent);
    };
    current.onloadend = () => {
      if (isClosed || request !== current) return;
      failures += 1;
      timer = setTimeout(open, Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS));
    };
    current.send();
  };

  open();
  return {
    close() {
      isClosed = true;
      clearTimeout(timer);
      request?.abort();
    },
  };
}

function dispatch(block: string, onEvent: (name: string, data: string) => void) {
  const lines = block.split('\n');
  const field = (name: string) =>
    lines
      .filter((line) => line.startsWith(`${name}:`))
      .map((line) => line.slice(name.length + 1).trimStart())
      .join('\n');
  const data = field('data');
  if (data) onEvent(field('event') || 'message', data);
}
