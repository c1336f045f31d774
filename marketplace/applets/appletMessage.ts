/*
 * Turns the text that a web page posts into one of a fixed set of typed messages. The text is
 * parsed as JSON, its `type` selects the shape, and each field is read through helpers that
 * replace a value of the wrong type with an empty one. Text that isn't JSON throws, whereas valid
 * JSON of an unknown type gives undefined, so callers have to handle both.
 */
import type { ConsentForm } from '@/auth';
import type { ConsentDirective } from '@/core/rest';
import { asRecord, asString, type Fields, listOf } from '@/core/validation/untrustedData';

type AppletDirective = Pick<ConsentDirective, 'id' | 'except'> & { status: string; form: ConsentForm };

/** The messages that a web page can post to the app. */
export type AppletMessage =
  | { type: 'deepLink'; routeName: string; params: object }
  | { type: 'openUrl'; url: string; title: string; appendUtm: boolean }
  | { type: 'openConsent'; directive: AppletDirective; account: string; project: string }
  | { type: 'hapticFeedback'; method: string }
  | { type: 'localPermissions'; requestedPermissions: string };

// A page can send anything, so a value of the wrong type is treated as empty.
const fields = (value: unknown) => asRecord(value) ?? {};
const text = (value: unknown) => asString(value) ?? '';
const list = (value: unknown) => listOf(asRecord)(value) ?? [];

/** Returns undefined for an unknown message type. */
export function readAppletMessage(message: string): AppletMessage | undefined {
  // Valid JSON need not be an object: `5` is read as a message without fields and ends in the
  // default case.
  const { type, data } = fields(parse(message));
  const { routeName, params, url, title, appendUtm, directive, account, project, method } = fields(data);
  switch (type) {
    case 'deepLink':
      return { type, routeName: text(routeName), params: withDate(fields(params)) };
    case 'openUrl':
      // Only a literal false turns this off; a missing value or null counts as true.
      return { type, url: text(url), title: text(title), appendUtm: appendUtm !== false };
    case 'openConsent':
      return { type, directive: readDirective(fields(directive)), account: text(account), project: text(project) };
    case 'hapticFeedback':
      return { type, method: text(method) };
    case 'localPermissions':
      return { type, requestedPermissions: text(fields(data).requestedPermissions) };
    default:
      return undefined;
  }
}

function parse(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    // The error from `JSON.parse` quotes the message, which may be private.
    throw new Error('A web applet sent a message that is not JSON');
  }
}

/**
 * JSON has no dates, so this one arrives as text. "2026-05-01T10:00:00Z" becomes a Date, while a
 * missing or unreadable one is left out, so a screen never gets an invalid Date. Other params pass
 * through unchanged.
 */
function withDate({ referenceDate, ...params }: Fields): object {
  const date = new Date(text(referenceDate));
  return Number.isNaN(date.getTime()) ? params : { ...params, referenceDate: date };
}

/**
 * Copies named fields only, so extra properties from the page are dropped. `class` is a reserved
 * word and can't be a variable name, hence `codings`.
 */
const readDirective = ({ id, status, form, except }: Fields): AppletDirective => ({
  id: text(id),
  status: text(status),
  form: readForm(fields(form)),
  except: list(except).map(({ type, class: codings }) => ({
    type: text(type),
    class: list(codings).map(({ system, code }) => ({ system: text(system), code: text(code) })),
  })),
});

const readForm = ({ id, title, item }: Fields): ConsentForm => ({
  id: text(id),
  title: text(title),
  item: list(item).map((entry) => ({ type: text(entry.type), text: text(entry.text) })),
});
