import { RetentionType, useRetentionModal } from '.';

const { Registration, Deposit } = RetentionType;

test('whoever leaves the deposit is asked back once, whoever leaves the registration each time', () => {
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

test('nobody who has finished is asked back', () => {
  useRetentionModal.getState().hide();
  useRetentionModal.getState().schedule(Registration);
  useRetentionModal.getState().clearScheduled();
  useRetentionModal.getState().show();
  expect(useRetentionModal.getState().activePreset).toBeUndefined();
});
