/*
 * Runs the real ESLint on a made-up source and compares the lines flagged by own/watched-stores
 * with the lines expected. One half of the source follows its stores or reads them at a harmless
 * moment and must pass. The other half would go stale and must be flagged line by line.
 */
import { spawnSync } from 'node:child_process';

const followed = `
const Watched = observer(function Watched() { return <Text>{UserStore.currency}</Text>; });
const Remembered = memo(observer(() => <Text>{UserStore.currency}</Text>));
function Later() { return <Text>{UserStore.currency}</Text>; } export default observer(Later);
const Rows = observer(function Rows() { return ids.map((id) => <Row key={id} price={UserStore.currency} />); });
const Handed = observer(function Handed({ visit }: Props) { return <Text>{visit.total}</Text>; });
function Press() { return <Button onPress={UserStore.logout} onLongPress={() => DataStore.open(UserStore.city)} />; }
function Sent() { const send = () => UserStore.save(DataStore.city); return <Form send={send} />; }
function First() { const [name] = useState(UserStore.name); return <Text>{name}</Text>; }
function Started() { useEffect(() => UserStore.load(), []); return null; }
function useCurrency() { return UserStore.currency; }
`;

/**
 * A case must fit on one line and yield one report. A second report would repeat the line in the
 * result and fail the comparison, as would a change of order.
 */
const stale = `
function Plain() { return <Text>{UserStore.currency}</Text>; }
const Arrow = memo(() => <Text>{UserStore.priceText(5)}</Text>);
function Taken() { const { currency } = UserStore; return <Text>{currency}</Text>; }
function Part({ visit }: Props) { return <Text>{visit.total}</Text>; }
function Mapped() { return ids.map((id) => <Row key={id} price={UserStore.currency} />); }
function Helped() { const price = () => UserStore.currency; return <Text>{price()}</Text>; }
function Once() { useEffect(() => load(), [UserStore.city]); return null; }
const Listed = observer(function Listed() { return <List renderItem={() => <Row price={UserStore.currency} />} />; });
const Drawn = observer(function Drawn() { const row = () => <Row city={UserStore.city} />; return <List renderItem={row} />; });
`;

test('the lint finds each store that a component reads without following it, and nothing else', () => {
  // The import and the Props type are what make UserStore, DataStore and visit count as stores in
  // the cases.
  const source = `import { DataStore, type TicketsVisit, UserStore } from '@/stores';
type Props = { visit: TicketsVisit };${followed}${stale}`;
  const eslint = ['node_modules/eslint/bin/eslint.js', '--format', 'json', '--stdin'];
  // The source goes in through stdin, so the file named need not exist; its path just tells ESLint
  // which settings apply.
  const { stdout } = spawnSync(process.execPath, [...eslint, '--stdin-filename', 'app/screens/Sample.tsx'], {
    input: source,
    encoding: 'utf8',
  });
  // The JSON format gives one entry per file, here one. The exit status isn't looked at, since
  // ESLint also fails when it finds errors, as it should here.
  const [{ messages }]: [{ messages: { ruleId: string; line: number }[] }] = JSON.parse(stdout);
  const found = messages.filter(({ ruleId }) => ruleId === 'own/watched-stores').map(({ line }) => line);
  const lines = source.split('\n');
  // ESLint counts lines from 1 and the array from 0, hence the minus one. Comparing text makes a
  // failure show the case itself.
  expect(found.map((line) => lines[line - 1])).toEqual(stale.trim().split('\n'));
});
