import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { buildNickname } from './buildNickname';
import { NicknameField } from './NicknameField';
import { compareNickname, validateAndNormalizeNickname } from './nicknameRules';

const judge = (value: unknown) => {
  try {
    return validateAndNormalizeNickname(value, (code) => new Error(code));
  } catch (failure) {
    return (failure as Error).message;
  }
};

test.each<[unknown, string]>([
  [null, 'REQUIRED'],
  [' \u00a0 ', 'REQUIRED'],
  ['ab', 'TOO_SHORT'],
  ['!!', 'TOO_SHORT'],
  ['a'.repeat(21), 'TOO_LONG'],
  ['______', 'NO_LETTER_OR_DIGIT'],
  ['_falcon', 'EDGE_CHARACTERS'],
  ["falcon'", 'EDGE_CHARACTERS'],
  ['falcon -7', 'ADJACENT_SEPARATORS'],
  ["o''hara", 'ADJACENT_SEPARATORS'],
  ['fal.con', 'FORBIDDEN_CHARACTERS'],
  ['fal😀con', 'FORBIDDEN_CHARACTERS'],
  ['fal\u00a0con', 'FORBIDDEN_CHARACTERS'],
  ['मिलिन्द', 'FORBIDDEN_CHARACTERS'],
  ['\u00a0Jose\u0301 Ruiz\u200f', 'José Ruiz'],
  ['Moonlit O’Hara-7_²', "Moonlit O'Hara-7_²"],
  ['𐐀𐐁𐐂', '𐐀𐐁𐐂'],
])('the nickname %j is judged: %s', (value, verdict) => expect(judge(value)).toBe(verdict));

test('one nickname may be written in several ways', () => {
  expect(compareNickname(' JOSÉ Ruiz')).toBe(compareNickname('jose\u0301 ruiz'));
});

test.each([
  [0, 'falcon_0'],
  [1, 'arrow_1'],
  [42, 'abalone_42'],
  [48213, 'cosmos_48213'],
])('player %d is called %s at first', (number, nickname) => expect(buildNickname(number)).toBe(nickname));

const Field = () => <NicknameField userName={useProfile(({ profile }) => profile?.userName) ?? ''} />;

describe('the editor', () => {
  const sandbox = serveFromSandbox();
  const part = (name: string) => screen.getByTestId(`profile.nickname.${name}`);

  beforeEach(async () => {
    await sandbox.signIn();
    await useProfile.getState().loadProfile();
    await renderScreen({ Field });
    fireEvent.press(part('edit'));
  });

  async function enter(text: string) {
    if (!part('input').props.onChangeText) fireEvent.press(part('input'));
    // A busy phone reports the last letter and the press together.
    await act(async () => {
      fireEvent.changeText(part('input'), text);
      fireEvent.press(part('save'));
    });
  }

  test('an invalid or unchanged nickname is not sent; a refusal shows below the field', async () => {
    await enter('ab');
    expect(part('error')).toHaveTextContent('Use at least 6 characters');
    await enter('My casino');
    await waitFor(() => expect(part('error')).toHaveTextContent('This nickname is not allowed'));
    expect(part('input')).toHaveTextContent('My casino');
    await enter(' MoonlitFox ');
    expect(part('value')).toHaveTextContent('MoonlitFox');
    expect(sandbox.sentOf('UpdateUserName')).toEqual([{ userName: 'My casino' }]);
  });

  test.each(['', 'lost:UpdateUserName'])(
    'a saved nickname is shown, also when the answer got lost (%s)',
    async (situation) => {
      sandbox.setSituation(situation);
      await enter('moonlitfox');
      expect(await screen.findByText('Your nickname has been successfully changed')).toBeTruthy();
      await waitFor(() => expect(part('value')).toHaveTextContent('moonlitfox'), { timeout: 5_000 });
    },
  );
});
