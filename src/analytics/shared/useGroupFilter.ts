import { isEqual } from 'es-toolkit';
import { ref, shallowRef } from 'vue';

import type { FollowedGroupIds } from '@/user/useStockFollowedFilter';

/**
 * The follow groups that narrow a list. The filter is created anew for each visit (its key): it reads the choice that
 * another page may have made meanwhile.
 */
export function useGroupFilter(onChange: () => unknown) {
  const groupIds = shallowRef<FollowedGroupIds>();
  const visits = ref(0);

  function onOptionChanged(option: { isMounted?: true; groupIds: FollowedGroupIds }): void {
    const isKnown = groupIds.value === undefined || isEqual(option.groupIds, groupIds.value);
    groupIds.value = option.groupIds;
    if (!option.isMounted || !isKnown) void onChange();
  }

  return { groupIds, visits, onOptionChanged, enter: () => void visits.value++ };
}
