import { RetentionType, useRetentionModal } from '.';

const { Registration, Deposit } = RetentionType;

test('leaving the deposit shows the pop-up once, leaving the registration each time', () => {
  const { schedule, show, getScheduledWatchRoute } = useRetentionModal.getState();
  const leave = (type: RetentionType) => {
    schedule(type);
    const watched = getScheduledWatchRoute();
    useRetentionModal.getState().hide();
    show();
    return [watched, useRetentionModal.getState().activePreset?.type];
  };
  expect(leave(Deposit)).toEqual(['DepositStack', Deposit]);
  expect(leave(Deposit)).toEqual([undefined, undefined]);
  expect(leave(Registration)).toEqual(['AuthStack', Registration]);
  expect(leave(Registration)).toEqual(['AuthStack', Registration]);
});

test('finishing a flow shows no pop-up', () => {
  useRetentionModal.getState().hide();
  useRetentionModal.getState().schedule(Registration);
  useRetentionModal.getState().clearScheduled();
  useRetentionModal.getState().show();
  expect(useRetentionModal.getState().activePreset).toBeUndefined();
});
