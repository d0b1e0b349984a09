import type {Endpoint} from './endpoints.ts';

export interface Route {
  verb: string;
  /** The method in the endpoint table, or the whole "VERB /path" that an answer was written for. */
  name: string;
  segments: RegExp[];
  /** One digit a segment: 2 for a fixed text, 1 for a text with values in it, 0 for a value alone. */
  rank: string;
  queryNames: string[];
}

export interface Match {
  route: Route;
  path: string;
  params: Record<string, string>;
}

/** A path with an optional piece ("[/{semana}]") gives two routes. */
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

/**
 * The routes that fit best: a fixed segment wins over a value, then the row whose query names are all there.
 * Rows of the same form share one answer, so there can be several.
 */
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

/**
 * Whether an address of the route, with its back end's name in front, can hold this piece of whole segments. A value
 * would take any text, so that a fixed segment has to be in it.
 */
export function canHold(backEnd: string, route: Route, piece: string): boolean {
  const segments = [pattern(backEnd, 0, [backEnd]), ...route.segments];
  const isFixed = (index: number) => index === 0 || route.rank[index - 1] !== '0';
  const wanted = piece
    .replace(/^\/|\?.*/g, '')
    .split('/')
    .map(decode);
  // A slash at the end says that more follows.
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

/** A value at the end may be empty: the app leaves out a missing one and keeps its slash. */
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
