import { GUIElementsController } from './GUIElementsController';

const contest = (priorities: Record<string, number>) => {
  const controller = new GUIElementsController();
  for (const [id, priority] of Object.entries(priorities)) {
    controller.registerGUIElement(id, priority);
  }
  return controller;
};

it('lets the highest priority show, whoever asks first', () => {
  const controller = contest({ addCash: 3, battery: 10 });
  expect(controller.canShowGUIElement('addCash')).toBe(false);
  expect(controller.canShowGUIElement('battery')).toBe(true);
  expect(controller.canShowGUIElement('stranger')).toBe(false);
});

it('gives everybody else a new chance only in the next contest', () => {
  const controller = contest({ nudge: 1, twin: 1 });
  expect(controller.canShowGUIElement('nudge')).toBe(true);
  expect(controller.canShowGUIElement('twin')).toBe(false);
  controller.handleSuccessfulShowOfGUIElement();
  expect(controller.canShowGUIElement('twin')).toBe(false);
  controller.registerGUIElement('twin', 1);
  expect(controller.canShowGUIElement('twin')).toBe(true);
});

it('shows nothing over a sheet, but for what asks to', () => {
  const controller = contest({ prize: 11 });
  controller.setIsAnyModalVisible(true);
  expect(controller.canShowGUIElement('prize')).toBe(false);
  controller.registerGUIElement('prize', 11);
  expect(controller.canShowGUIElement('prize', true)).toBe(true);
});

it('remembers who has had a try', () => {
  const controller = contest({});
  expect(controller.getGUIElementDisability('addCash')).toBe(false);
  controller.setGUIElementDisability('addCash', true);
  controller.canShowGUIElement('addCash');
  expect(controller.getGUIElementDisability('addCash')).toBe(true);
});
