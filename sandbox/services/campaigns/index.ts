import type { CreateService } from '../../core/service';
import { renderPicture } from '../content/pictures';

import { createPage } from './page';

/** Sites of campaigns, which the app shows in itself: any path but that of a file is a page. */
export const createCampaignsService: CreateService = () => ({
  handle({ method, path, baseUrl }) {
    if (path === '/files/flyer.png') {
      return { headers: { 'content-type': 'image/png' }, body: renderPicture('burger', 600) };
    }
    if (path.startsWith('/files/')) return { status: 404, body: 'No such file' };
    return {
      headers: { 'content-type': 'text/html; charset=utf-8' },
      body: method === 'HEAD' ? '' : createPage(`${baseUrl}/files`),
    };
  },
  reset() {
    // The pages remember nothing; the app does it for them.
  },
});
