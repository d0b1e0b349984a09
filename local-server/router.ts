import type {Endpoint} from './endpoints.ts';

export interface Route {
  verb: string;
  /** The method of the app's client, or "VERB /path". */
  name: string;
  segments: RegExp[];
  /** One digit for each segment: 2 for a fixed text, 1 for one that contains values, 0 for a value alone. */
  rank: string;
  queryNames: string[];
}

export interface Match {
  route: Route;
  path: string;
  params: Record<string, string>;
}

/** A path with an optional part, such as "[/{semana}]", gives two routes. */
export function routesOf(name: string, {verb, path}: Pick<Endpoint, 'path'> & {verb: string}): Route[] {
  const [, pathname, query = ''] = /^([^?]*?)(?:\[?\?(.*))?$/.exec(path) ?? [];
  const optional = /\[(.*?)\]/.exec(pathname);
  const forms = optional ? ['', optional[1]].map(piece => pathname.replace(optional[0], piece)) : [pathname];
  const queryNames = [...query.replace(/\[.*?\]/g, '').matchAll(/([^&=]+)=/g)].map(([, key]) => key);
  return forms.map(form => {
    const segments = form.split('/').slice(1);
    return {verb, name, segments: segments.map(pattern), rank: segments.map(rank).join(''), queryNames};
  });
}

/** Prefers fixed segments to values, then the longest query found in full. Endpoints can share a path. */
export function match(routes: Route[], verb: string, pathname: string, query: URLSearchParams): Match[] {
  const segments = pathname.split('/').slice(1).map(decode);
  const found = routes.flatMap(route => {
    if (route.verb !== verb || route.segments.length !== segments.length) return [];
    const params: Record<string, string> = {};
    for (const [index, segment] of route.segments.entries()) {
      const values = segment.exec(segments[index]);
      if (!values) return [];
      Object.assign(params, values.groups);
    }
    const named = route.queryNames.every(name => query.has(name)) ? 1 + route.queryNames.length : 0;
    return [{route, path: pathname, params, order: route.rank + named}];
  });
  const best = found.reduce((top, {order}) => (order > top ? order : top), '');
  return found.filter(({order}) => order === best);
}

/** A value's segment fits any text, so at least one segment of `piece` must fit a fixed text. */
export function canHold(backEnd: string, route: Route, piece: string): boolean {
  const segments = [pattern(backEnd, 0, [backEnd]), ...route.segments];
  const isFixed = (index: number) => index === 0 || route.rank[index - 1] !== '0';
  const wanted = piece
    .replace(/^\/|\?.*/g, '')
    .split('/')
    .map(decode);
  // A slash at the end of `piece` demands one more segment.
  const more = wanted.at(-1) ? 0 : 1;
  const texts = wanted.slice(0, wanted.length - more);
  return segments.some(
    (_, start) =>
      start + wanted.length <= segments.length &&
      texts.every((text, index) => segments[start + index].test(text)) &&
      texts.some((text, index) => isFixed(start + index)),
  );
}

const rank = (segment: string) => (!segment.includes('{') ? 2 : /^\{\w+\}$/.test(segment) ? 0 : 1);

/** A value at the end may be empty, because the app sends the slash before it even then. */
const pattern = (segment: string, index: number, {length}: string[]) => {
  const fixed = decode(segment).replace(/[.*+?^$()|\\[\]]/g, '\\$&');
  const value = index === length - 1 && rank(segment) === 0 ? '.*' : '.+';
  return new RegExp(`^${fixed.replace(/\{(\w+)\}/g, `(?<$1>${value})`)}$`, 's');
};

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
