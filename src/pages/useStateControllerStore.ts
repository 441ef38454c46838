import { defineStore } from 'pinia';

import { StateController } from './StateController';

/** The open page stacks: the tab's page, then every page opened above it. */
export const useStateControllerStore = defineStore('state_controller_manager_cache', () => {
  let controllers: StateController[] = [];

  function addStateController(onActivated: StateController['onActivated']): StateController {
    controllers[controllers.length - 1]?.minimumPageCache();
    const controller = new StateController(onActivated);
    controllers.push(controller);
    return controller;
  }

  function removeStateController(controller: StateController): void {
    controllers = controllers.filter((other) => other !== controller);
  }

  /** Nothing but the page on screen is kept of any stack; a page that stays open goes on working. */
  function clearStateControllers(): void {
    for (const controller of controllers) controller.minimumPageCache();
    controllers = [];
  }

  return { addStateController, removeStateController, clearStateControllers };
});
