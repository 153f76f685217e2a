/*
 * Answers link lookups from a table that tests fill through control, and checks the shape of
 * incoming events without storing them. A link nobody registered gives 404, and reset empties the
 * table.
 */
import type { CreateService } from '../../core/service';

interface Event {
  name?: string;
  branch_key?: string;
  user_data?: { android_id?: string; developer_identity?: string };
}

type Links = Record<string, Record<string, unknown>>;

/**
 * Takes events, and tells what is behind one of its links. Tests make links with
 * `POST /__control/deep-links {"https://…": {"$deeplink_path": "/menu"}}`.
 */
export const createDeepLinksService: CreateService = () => {
  let links: Links = {};
  return {
    handle({ method, path, query, json }) {
      if (path === '/v1/url') {
        const data = links[query.get('url') ?? ''];
        return data ? { body: { data } } : { status: 404, body: { error: { code: 404 } } };
      }
      if (method !== 'POST' || !/^\/v2\/event\/(standard|custom)$/.test(path)) {
        return { status: 404 };
      }
      const { name, branch_key, user_data = {} } = json<Event>() ?? {};
      // An event needs a name, a key and at least one of the two ids; an empty string counts as
      // missing.
      const isWhole = name && branch_key && (user_data.android_id || user_data.developer_identity);
      return isWhole ? { body: { branch_view_enabled: false } } : { status: 400 };
    },
    control(request) {
      // New links join the earlier ones, and a repeated URL replaces its old data.
      links = { ...links, ...request.json<Links>() };
      return { status: 204 };
    },
    reset() {
      links = {};
    },
  };
};
