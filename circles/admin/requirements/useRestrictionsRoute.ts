import { useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import type { RestrictionValues } from '../../membership/restrictions';
import { type RestrictedCircleConditionsParams, restrictedCircleConditionsRoute } from '../../routes';
import { usePushOnce } from '../../usePushOnce';

type Params = { restrictions: RestrictionValues; onChange: RestrictedCircleConditionsParams['onSave'] };

/** Returns a stable function that opens the choice of requirements, with a warning only at the first time. */
export function useRestrictionsRoute({ restrictions, onChange }: Params) {
  const [showWarningMessage, setShowWarningMessage] = useState(true);
  const open = usePushOnce(
    restrictedCircleConditionsRoute({ currentValues: restrictions, onSave: onChange, showWarningMessage }),
  );
  return useStableCallback(() => {
    open();
    setShowWarningMessage(false);
  });
}
