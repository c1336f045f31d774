/*
 * Keeps the value in local state, as `CheckboxRow` stores none, so that both samples react to a
 * press.
 */
import { useState } from 'react';
import { CheckboxRow } from './CheckboxRow';

function Row({ start }: { start: boolean }) {
  const [value, setValue] = useState(start);
  return <CheckboxRow value={value} onChange={() => setValue(!value)} text="I have read the terms" />;
}

export default { open: <Row start={false} />, ticked: <Row start /> };
