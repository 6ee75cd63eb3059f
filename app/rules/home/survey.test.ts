/*
 * Checks when a survey counts as answered, starting from an empty list and passing each result on
 * to the next change.
 */
import { isComplete, withBoxToggled, withText } from './survey';

/**
 * Both questions share option id 7, so an answer can't be told apart by its option alone.
 */
const boxes = { id: 1, survey_answer_options: [{ id: 7 }] };
const text = { id: 2, survey_answer_options: [{ id: 7 }] };

test.each([
  ['a box that was ticked and unticked', withBoxToggled(withBoxToggled([], boxes, 7), boxes, 7), boxes],
  ['a text that was emptied', withText(withText([], text, 'Shade'), text, ''), text],
])('%s is no answer', (_, answers, question) => {
  expect(isComplete(answers, [question])).toBe(false);
});

test("a box doesn't take away another question's answer with the same option id", () => {
  expect(isComplete(withBoxToggled(withText([], text, 'Shade'), boxes, 7), [boxes, text])).toBe(true);
});

// JSON.stringify drops undefined values, so the key may be absent or undefined, but not null.
test('the text of a question without options is sent without an option', () => {
  expect(JSON.stringify(withText([], { id: 3 }, 'Shade'))).not.toContain('survey_answer_option_id');
});
