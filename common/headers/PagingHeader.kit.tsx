import { PagingHeader } from './PagingHeader';

const paging = { onPrevPress: () => {}, onNextPress: () => {} };

export default {
  'both ways': <PagingHeader title="May 2026" prevEnabled nextEnabled {...paging} />,
  'at the end': <PagingHeader title="May 2026" prevEnabled nextEnabled={false} {...paging} />,
};
