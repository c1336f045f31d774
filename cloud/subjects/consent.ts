/*
 * Routes through which a signed-in person reads a project's consent form and records an answer to
 * it as a directive. Answers leave through shown, which removes the owner's ids and translates the
 * form, while the store keeps it untranslated.
 */
import { randomUUID } from 'node:crypto';
import { Refusal, type Route, type SignedInCall, signedIn, text } from '../routes';
import type { Directive } from '../rows';
import { translated } from '../texts';

/**
 * Callers evaluate this while building the row, so a bad status throws before anything is stored.
 */
const statusOf = ({ fields }: SignedInCall): Directive['status'] => {
  if (fields.status !== 'active' && fields.status !== 'rejected') {
    throw new Refusal(400, 'InvalidParameterException', 'status must be active or rejected');
  }
  return fields.status;
};

const shown = ({ userId: _, accountId: __, form, ...directive }: Directive) => ({
  ...directive,
  form: translated(form),
});

export const routes: Route[] = [
  signedIn('GET /v1/consent/directives/me', ({ cloud, person, accountId, query }) => ({
    items: cloud.store.directives
      .where({ userId: person.id, accountId, projectId: query.get('projectId') ?? '' })
      .map(shown),
  })),

  signedIn('GET /v1/consent/projects/:id/default-form', ({ cloud, params }) => {
    const form = cloud.store.forms.get(params.id);
    if (!form) throw new Refusal(404, 'NotFound', 'The project has no consent form');
    return translated(form.form);
  }),

  signedIn('PATCH /v1/consent/directives/me/:id', (call) => {
    const stored = call.cloud.store.directives.get(call.params.id);
    // Somebody else's directive gets the same answer as a missing one, so ids can't be probed.
    if (stored?.userId !== call.person.id) throw new Refusal(404, 'NotFound', 'There is no such directive');
    return shown(call.cloud.store.directives.put({ ...stored, status: statusOf(call) }));
  }),

  signedIn('POST /v1/consent/directives/me', (call) => {
    const projectId = text(call.fields, 'projectId');
    const form = call.cloud.store.forms.get(projectId);
    if (!form) throw new Refusal(404, 'NotFound', 'The project has no consent form');
    // The directive takes the form along, so listing directives needs no lookup of the project's
    // form.
    return shown(
      call.cloud.store.directives.put({
        id: randomUUID(),
        userId: call.person.id,
        accountId: call.accountId,
        projectId,
        status: statusOf(call),
        form: form.form,
      }),
    );
  }),
];
