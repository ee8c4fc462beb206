/*
 * Starts the engine and the platform SDK around an idle game, with a clock, a button that earns
 * gold and one that opens the pause screen. The import without names is evaluated before the
 * others, and the save is loaded before the gold label reads its number.
 */
import '../save';
import { GameData } from '../../src/core/GameData';
import { GameStorage } from '../../src/core/GameStorage';
import { engine, Label, stage, timer } from '../../src/engine';
import { GetSDK } from '../../src/platform/GetSDK';
import { PauseView } from '../../src/platform/screens/PauseView';
import { idleGame } from '../adapter';

const canvas = document.querySelector('canvas');
if (canvas) await engine.start(canvas);

const sdk = GetSDK();
GameStorage.Load();
// The spread makes a copy, so the shared idleGame keeps its own save.
sdk.game = { ...idleGame, save: () => GameStorage.Save(true) };
sdk.InitializeAdapter();
sdk.Initialize();

/** Game time, to be seen, and a way to stop it. */
const clock = new Label('0');
clock.name = 'clock';
clock.color = '#ffffff';
timer.everyFrame(clock, () => {
  clock.text = timer.frame;
});
const pauseBtn = new Label('pause');
Object.assign(pauseBtn, { name: 'pauseBtn', color: '#ffffff', fontSize: 60, centerX: 0, bottom: 40 });
pauseBtn.events.on('click', pauseBtn, () => stage.addChild(new PauseView()));
/** Something to earn. */
const goldBtn = new Label(String(GameData.Gold));
Object.assign(goldBtn, { name: 'goldBtn', color: '#ffffff', fontSize: 60, centerX: 0, top: 40 });
goldBtn.events.on('click', goldBtn, () => {
  // The gold is raised first and then shown: 5 becomes 6, and the label says 6.
  goldBtn.text = ++GameData.Gold;
});
stage.addChild(clock);
stage.addChild(goldBtn);
stage.addChild(pauseBtn);

sdk.login();
