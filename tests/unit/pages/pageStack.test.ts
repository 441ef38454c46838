import { flushPromises, mount } from '@vue/test-utils';
import { describe, expect, it, vi } from 'vitest';
import type { VNode } from 'vue';
import { h, nextTick, ref, shallowRef } from 'vue';

import { StateController } from '@/pages/StateController';
import type { PageSlot } from '@/pages/StateController';
import { usePageSlot } from '@/pages/usePageSlot';
import VirtualPage from '@/pages/VirtualPage.vue';
import type { ViewRoute } from '@/router/mobileRouteMap';

const flush = () => new Promise((resolve) => setTimeout(resolve));

/** A place of a page that writes down what the page is told. */
function createSlot(name: string, log: string[], component = Promise.resolve({})): PageSlot {
  const page = {
    onActive: () => log.push(`${name} active`),
    onEnter: () => log.push(`${name} enter`),
    onDeactive: () => log.push(`${name} left`),
  };
  return usePageSlot(() => component, shallowRef(page));
}

/** Its page is on its way until it arrives. */
function createSlowSlot(name: string, log: string[]) {
  let arrive = (): void => undefined;
  const component = new Promise<object>((resolve) => (arrive = () => resolve({})));
  return { slot: createSlot(name, log, component), arrive };
}

function createStack() {
  const log: string[] = [];
  const controller = new StateController((name) => log.push(`= ${name}`));
  const add = (name: string, children: string[], activePageIndex = 0, slots?: PageSlot[]) =>
    controller.set(name, {
      childPages: children.map((child) => ({ name: `${name}.${child}` }) as ViewRoute),
      activePageIndex,
      childRefPages: slots ?? children.map((child) => createSlot(child, log)),
    });
  const take = async () => {
    await flush();
    return log.splice(0);
  };
  return { controller, add, take, log };
}

describe('a page stack', () => {
  it('opens the chosen page of every level and tells each page once', async () => {
    const { controller, add, take } = createStack();
    add('a', ['x', 'y']);
    add('a.x', ['x1', 'x2'], 1); // mounted with its page, while that page is created
    expect(await take()).toEqual(['x active', 'x2 active', '= a.x.x2']);

    void controller.activate('a', 1);
    expect(await take()).toEqual(['x left', 'x2 left', 'y active', '= a.y']);
    void controller.activate('a', 0);
    expect(await take()).toEqual(['y left', 'x enter', 'x2 enter', '= a.x.x2']);
    void controller.activate('a.x', 1);
    expect(await take()).toEqual(['x2 enter', '= a.x.x2']);
  });

  it('opens a container that appears only after its page is shown', async () => {
    const { controller, add, take } = createStack();
    add('a', ['x', 'y']);
    await take();
    add('a.x', ['x1']);
    expect(await take()).toEqual(['x1 active', '= a.x.x1']);
    void controller.activate('a', 1);
    await take();
    controller.remove('a.x');
    add('a.x', ['x1', 'x2']);
    void controller.activate('a.x', 1); // off screen: only remembered
    expect(await take()).toEqual([]);
    void controller.activate('a', 0);
    expect(await take()).toEqual(['y left', 'x enter', 'x2 active', '= a.x.x2']);
  });

  it('shows the page chosen last when an earlier one loads slowly', async () => {
    const { controller, add, take, log } = createStack();
    const { slot, arrive } = createSlowSlot('x', log);
    add('a', ['x', 'y'], 0, [slot, createSlot('y', log)]);
    await take();
    void controller.activate('a', 1);
    expect(await take()).toEqual(['y active', '= a.y']);
    arrive();
    expect(await take()).toEqual([]);
    void controller.activate('a', 0);
    expect(await take()).toEqual(['y left', 'x active', '= a.x']);
  });

  it('opens a page that was still on its way when another stack opened above', async () => {
    const { controller, add, take, log } = createStack();
    const { slot, arrive } = createSlowSlot('x1', log);
    add('a', ['x']);
    add('a.x', ['x1'], 0, [slot]);
    expect(await take()).toEqual(['x active']);
    controller.minimumPageCache();
    arrive();
    expect(await take()).toEqual(['x1 active', '= a.x.x1']);
  });

  it('says nothing of a page that arrives after its container was closed', async () => {
    const { controller, add, take } = createStack();
    add('a', ['x']);
    controller.remove('a');
    expect(await take()).not.toContain('= a.x');
  });

  it('keeps eight pages, and one when another stack opens above', async () => {
    const { controller, add, take } = createStack();
    const names = [...'abcdefghi'];
    add('p', names);
    await take();
    for (let index = 1; index < 9; index++) {
      void controller.activate('p', index);
      await take();
    }
    void controller.activate('p', 1);
    expect(await take()).toContain('b enter');
    void controller.activate('p', 0);
    expect(await take()).toContain('a active');
    controller.minimumPageCache();
    void controller.activate('p', 1);
    expect(await take()).toContain('b active');
  });
});

it('a page that can not be loaded can be tried again', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({});
  const slot = usePageSlot(load, shallowRef(null));
  expect([await slot.load(), slot.hasFailed.value]).toEqual([false, true]);
  expect([await slot.load(), slot.hasFailed.value]).toEqual([true, false]);
  await nextTick();
  expect(error).toHaveBeenCalledOnce();
});

it('a page that can not be drawn offers to be loaded again, one that lacks a part of it stays', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const answer = ref<number[] | null>([1]);
  const Chart = () => h('p', answer.value!.length);
  const openPage = async (render: () => VNode) => {
    const wrapper = mount(VirtualPage, {
      props: { page: { name: 'a', component: { render } } as unknown as ViewRoute },
    });
    await wrapper.vm.load();
    return wrapper;
  };
  const [blank, partial] = [await openPage(Chart), await openPage(() => h('div', ['title', h(Chart)]))];
  expect([blank.text(), partial.text()]).toEqual(['1', 'title1']);
  answer.value = null;
  await flushPromises();
  expect([blank.text(), partial.text()]).toEqual(['加载失败，点击重试', 'title']);
  await blank.get('button').trigger('click');
  expect(blank.emitted('retry')).toHaveLength(1);
  answer.value = [1, 2];
  await blank.vm.load();
  expect([blank.text(), partial.text()]).toEqual(['2', 'title2']);
});
