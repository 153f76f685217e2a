import type { SandboxResponse } from '../../core/service';

const escape = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');

export interface Choice {
  label: string;
  address: string;
}

/** A wallet's own page: what is to be paid, and what the guest may do about it. */
export function showPage(title: string, text: string, choices: readonly Choice[]): SandboxResponse {
  const links = choices.map(
    ({ label, address }) => `<p><a href="${escape(address)}">${escape(label)}</a></p>`,
  );
  const body = `<!doctype html><title>${escape(title)}</title><h1>${escape(title)}</h1><p>${escape(text)}</p>${links.join('')}`;
  return { headers: { 'content-type': 'text/html; charset=utf-8' }, body };
}
