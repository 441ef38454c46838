import { config, flushPromises, shallowMount } from '@vue/test-utils';
import { afterEach, expect, it } from 'vitest';

import HkShareholdersEquityChange from '@/analytics/company/shareholders/HkShareholdersEquityChange.vue';
import type { StockRecord } from '@/api/types';
import DropdownItem from '@/ui/DropdownItem.vue';

import { serveRequests } from '../../support/serveRequests';

const LIST = 'POST company/shareholders-equity-change/list';
const NAMES = 'POST company/shareholders-equity-change/shareholder-names';

afterEach(() => void (config.global.renderStubDefaultSlot = false));

it('asks for the chosen disclosures, and for everybody once the chosen holder is in none of them', async () => {
  config.global.renderStubDefaultSlot = true;
  let names = ['周明远', '陈若川'];
  const requests = serveRequests({ [LIST]: { list: [], total: 0 }, [NAMES]: () => names });
  const wrapper = shallowMount(HkShareholdersEquityChange, {
    props: { stock: { _id: 9901, areaCode: 'hk', market: 'h' } as StockRecord, componentName: 'hk' },
    global: { stubs: { ChoiceBar: false, PagedCards: false, ShareholderEquityChangeTable: { template: '<i />' } } },
  });
  const choose = async (kind: 'disclosures' | 'reasons' | 'holders' | 'names', value: unknown) => {
    const place = ['disclosures', 'reasons', 'holders', 'names'].indexOf(kind);
    wrapper.findAllComponents(DropdownItem)[place]!.vm.$emit('selected', value);
    await flushPromises();
  };
  await (wrapper.vm as unknown as { onActive: () => Promise<void> }).onActive();
  await flushPromises();
  await choose('names', '周明远');
  await choose('reasons', 1201);
  names = ['陈若川', '林知远'];
  await choose('disclosures', 'take_shares');
  const asked = requests.filter((request) => request.startsWith(LIST)).map((request) => request.slice(LIST.length));
  expect(
    asked.map((body) => {
      const { reasonCodes, name } = JSON.parse(body) as { reasonCodes: number[]; name: string | null };
      return [reasonCodes, name];
    }),
  ).toEqual([
    [[1101, 1201], null],
    [[1101, 1201], '周明远'],
    [[1201], '周明远'],
    [[1303, 11031], '周明远'],
    [[1303, 11031], null],
  ]);
});
