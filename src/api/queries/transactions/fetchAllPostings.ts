import { getNextScrollKey } from './useInfiniteListTarnTransactions';

type Page<Posting> = {
  readonly combinedPostings?: readonly Posting[];
  readonly scrollKey?: string;
};

/** The postings of all pages, in order. A page that fails fails them all. */
export const fetchAllPostings = async <Posting>(
  fetchPage: (position: { readonly scrollKey?: string }) => Promise<Page<Posting>>,
): Promise<readonly Posting[]> => {
  const postings: Posting[] = [];
  const followedKeys: string[] = [];
  let scrollKey: string | undefined;
  do {
    const page = await fetchPage(scrollKey ? { scrollKey } : {});
    postings.push(...(page.combinedPostings ?? []));
    scrollKey = getNextScrollKey(page, followedKeys);
    if (scrollKey) {
      followedKeys.push(scrollKey);
    }
  } while (scrollKey);
  return postings;
};
