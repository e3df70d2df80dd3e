import bluetang from '../resources/Game/fishuv/fishgroup1/bluetang.art';
import butterflyfish from '../resources/Game/fishuv/fishgroup1/butterflyfish.art';
import clownfish from '../resources/Game/fishuv/fishgroup1/clownfish.art';
import flounder from '../resources/Game/fishuv/fishgroup1/flounder.art';
import jellyfish from '../resources/Game/fishuv/fishgroup1/jellyfish.art';
import lanternfish from '../resources/Game/fishuv/fishgroup1/lanternfish.art';
import lionfish from '../resources/Game/fishuv/fishgroup1/lionfish.art';
import pufferfish from '../resources/Game/fishuv/fishgroup1/pufferfish.art';
import seahorse from '../resources/Game/fishuv/fishgroup1/seahorse.art';
import turtle from '../resources/Game/fishuv/fishgroup1/turtle.art';
import boxfish from '../resources/Game/fishuv/fishgroup2/boxfish.art';
import cuttlefish from '../resources/Game/fishuv/fishgroup2/cuttlefish.art';
import hermitcrab from '../resources/Game/fishuv/fishgroup2/hermitcrab.art';
import moonangel from '../resources/Game/fishuv/fishgroup2/moonangel.art';
import moray from '../resources/Game/fishuv/fishgroup2/moray.art';
import nautilus from '../resources/Game/fishuv/fishgroup2/nautilus.art';
import octopus from '../resources/Game/fishuv/fishgroup2/octopus.art';
import parrotfish from '../resources/Game/fishuv/fishgroup2/parrotfish.art';
import shrimp from '../resources/Game/fishuv/fishgroup2/shrimp.art';
import spottedray from '../resources/Game/fishuv/fishgroup2/spottedray.art';
import anglerfish from '../resources/Game/fishuv/fishgroup3/anglerfish.art';
import barracuda from '../resources/Game/fishuv/fishgroup3/barracuda.art';
import electriceel from '../resources/Game/fishuv/fishgroup3/electriceel.art';
import grouper from '../resources/Game/fishuv/fishgroup3/grouper.art';
import hammerhead from '../resources/Game/fishuv/fishgroup3/hammerhead.art';
import koi from '../resources/Game/fishuv/fishgroup3/koi.art';
import leafydragon from '../resources/Game/fishuv/fishgroup3/leafydragon.art';
import narwhal from '../resources/Game/fishuv/fishgroup3/narwhal.art';
import oarfish from '../resources/Game/fishuv/fishgroup3/oarfish.art';
import sunfish from '../resources/Game/fishuv/fishgroup3/sunfish.art';
import colourtoad from '../resources/Game/fishuv/fishgroup4/colourtoad.art';
import crazypuffer from '../resources/Game/fishuv/fishgroup4/crazypuffer.art';
import goldenpig from '../resources/Game/fishuv/fishgroup4/goldenpig.art';
import goldentoad from '../resources/Game/fishuv/fishgroup4/goldentoad.art';
import goldstar from '../resources/Game/fishuv/fishgroup4/goldstar.art';
import jadescorpion from '../resources/Game/fishuv/fishgroup4/jadescorpion.art';
import jellyqueen from '../resources/Game/fishuv/fishgroup4/jellyqueen.art';
import jewelturtle from '../resources/Game/fishuv/fishgroup4/jewelturtle.art';
import kingclown from '../resources/Game/fishuv/fishgroup4/kingclown.art';
import lanternray from '../resources/Game/fishuv/fishgroup4/lanternray.art';
import lasercrab from '../resources/Game/fishuv/fishgroup4/lasercrab.art';
import pearllobster from '../resources/Game/fishuv/fishgroup4/pearllobster.art';
import royaltang from '../resources/Game/fishuv/fishgroup4/royaltang.art';
import treasurechest from '../resources/Game/fishuv/fishgroup4/treasurechest.art';
import whalecalf from '../resources/Game/fishuv/fishgroup4/whalecalf.art';
import marshalpig from '../resources/Game/fishuv/marshalpig/marshalpig.art';
import ns1Lan from '../resources/Game/fishuv/nianshou/ns_1_lan/ns_1_lan_zd/ns_1_lan_zd.art';
import ns1Lv from '../resources/Game/fishuv/nianshou/ns_1_lv/ns_1_lv_zd/ns_1_lv_zd.art';
import ns1Zi from '../resources/Game/fishuv/nianshou/ns_1_zi/ns_1_zi_zd/ns_1_zi_zd.art';
import ns2Hong from '../resources/Game/fishuv/nianshou/ns_2_hong/ns_2_hong_zd/ns_2_hong_zd.art';
import ns2Hui from '../resources/Game/fishuv/nianshou/ns_2_hui/ns_2_hui_zd/ns_2_hui_zd.art';
import ns2Zi from '../resources/Game/fishuv/nianshou/ns_2_zi/ns_2_zi_zd/ns_2_zi_zd.art';
import pufferking from '../resources/Game/fishuv/palace/pufferking.art';
import moonlady from '../resources/res/ani/heroes/moonlady.skeleton';
import chuzi from '../resources/res/ani/newfishani/chuzi.skeleton';
import danyao from '../resources/res/ani/newfishani/danyao.skeleton';
import duck from '../resources/res/ani/newfishani/duck.skeleton';
import fishDragon from '../resources/res/ani/newfishani/fish_dragon.skeleton';
import haixiang from '../resources/res/ani/newfishani/haixiang.skeleton';
import jubaopen from '../resources/res/ani/newfishani/jubaopen.skeleton';
import kulou from '../resources/res/ani/newfishani/kulou.skeleton';
import longshendaj from '../resources/res/ani/newfishani/longshendaj.skeleton';
import mhxy from '../resources/res/ani/newfishani/mhxy.skeleton';
import niu from '../resources/res/ani/newfishani/niu.skeleton';
import tuteng from '../resources/res/ani/newfishani/tuteng.skeleton';
import weibing from '../resources/res/ani/newfishani/weibing.skeleton';
import whitetiger from '../resources/res/ani/newfishani/whitetiger.skeleton';
import xw from '../resources/res/ani/newfishani/xw.skeleton';
import yqs from '../resources/res/ani/newfishani/yqs.skeleton';
import yuebing from '../resources/res/ani/newfishani/yuebing.skeleton';
import zpy from '../resources/res/ani/newfishani/zpy.skeleton';
import bat from '../resources/res/img/xuanWu/bat.art';
import ox from '../resources/res/img/xuanWu/ox.art';
import pig from '../resources/res/img/xuanWu/pig.art';
import porcupine from '../resources/res/img/xuanWu/porcupine.art';
import rat from '../resources/res/img/xuanWu/rat.art';
import swallow from '../resources/res/img/xuanWu/swallow.art';
import unicorn from '../resources/res/img/xuanWu/unicorn.art';
import bajie2 from '../resources/res/temple/fishani/bajie2.skeleton';
import niumowang from '../resources/res/temple/fishani/niumowang.skeleton';
import wukong from '../resources/res/temple/fishani/wukong.skeleton';
import zdjl from '../resources/res/temple/fishani/zdjl.skeleton';
import bingfenghuang from '../resources/SpineFish/bingfenghuang.skeleton';
import bombfish from '../resources/SpineFish/bombfish.skeleton';
import clockwork from '../resources/SpineFish/clockwork.skeleton';
import crabaxe from '../resources/SpineFish/crabaxe.skeleton';
import crabdrum from '../resources/SpineFish/crabdrum.skeleton';
import crabhammer from '../resources/SpineFish/crabhammer.skeleton';
import crabshield from '../resources/SpineFish/crabshield.skeleton';
import crocodile from '../resources/SpineFish/crocodile.skeleton';
import dolphin from '../resources/SpineFish/dolphin.skeleton';
import dragonfish from '../resources/SpineFish/dragonfish.skeleton';
import dragongirl from '../resources/SpineFish/dragongirl.skeleton';
import dragonking from '../resources/SpineFish/dragonking.skeleton';
import fallenangel from '../resources/SpineFish/fallenangel.skeleton';
import greatHammerhead from '../resources/SpineFish/hammerhead.skeleton';
import hippocampus from '../resources/SpineFish/hippocampus.skeleton';
import humpback from '../resources/SpineFish/humpback.skeleton';
import huofenghuang from '../resources/SpineFish/huofenghuang.skeleton';
import jokerfish from '../resources/SpineFish/jokerfish.skeleton';
import koiking from '../resources/SpineFish/koiking.skeleton';
import krakenling from '../resources/SpineFish/krakenling.skeleton';
import kun from '../resources/SpineFish/kun.skeleton';
import lionfishguardian from '../resources/SpineFish/lionfishguardian.skeleton';
import longnv1 from '../resources/SpineFish/longnv1.skeleton';
import longnv2 from '../resources/SpineFish/longnv2.skeleton';
import longnv3 from '../resources/SpineFish/longnv3.skeleton';
import manta from '../resources/SpineFish/manta.skeleton';
import mermaid from '../resources/SpineFish/mermaid.skeleton';
import mermaidqueen from '../resources/SpineFish/mermaidqueen.skeleton';
import greatNarwhal from '../resources/SpineFish/narwhal.skeleton';
import greatOctopus from '../resources/SpineFish/octopus.skeleton';
import octopusking from '../resources/SpineFish/octopusking.skeleton';
import orca from '../resources/SpineFish/orca.skeleton';
import penguin from '../resources/SpineFish/penguin.skeleton';
import phoenixlionfish from '../resources/SpineFish/phoenixlionfish.skeleton';
import plesiosaur from '../resources/SpineFish/plesiosaur.skeleton';
import shark from '../resources/SpineFish/shark.skeleton';
import sharkking from '../resources/SpineFish/sharkking.skeleton';
import shrimpbanner from '../resources/SpineFish/shrimpbanner.skeleton';
import shrimpglaive from '../resources/SpineFish/shrimpglaive.skeleton';
import shrimpshield from '../resources/SpineFish/shrimpshield.skeleton';
import shrimpspear from '../resources/SpineFish/shrimpspear.skeleton';
import stormlion from '../resources/SpineFish/stormlion.skeleton';
import swordfish from '../resources/SpineFish/swordfish.skeleton';
import templeturtle from '../resources/SpineFish/templeturtle.skeleton';
import turtleguardian from '../resources/SpineFish/turtleguardian.skeleton';
import zhinv from '../resources/SpineFish/zhinv.skeleton';
import type { Look, View } from './fishIcon';

const head: View = [1.6, 0.4];
const bust: View = [1.9, 0, 0.5];

/** For each kind of fish, the view that shows it best in a small picture. */
export const fishLooks: Readonly<Record<number, readonly [Look, View?]>> = {
  1: [clownfish],
  2: [bluetang],
  3: [butterflyfish],
  4: [seahorse],
  5: [lanternfish],
  6: [flounder],
  7: [pufferfish],
  8: [jellyfish],
  9: [lionfish],
  10: [turtle],
  11: [moray, [1.4, 0.3]],
  12: [jellyqueen],
  13: [goldentoad],
  14: [shrimp],
  15: [parrotfish],
  16: [cuttlefish],
  17: [hermitcrab],
  18: [moonangel],
  19: [whalecalf],
  20: [octopus],
  21: [nautilus],
  22: [swordfish, [1.5, 0.35]],
  23: [spottedray],
  24: [boxfish],
  25: [barracuda, [1.7, 0.45]],
  26: [crazypuffer],
  27: [sunfish],
  28: [lasercrab],
  29: [koi],
  30: [oarfish, [1.7, 0.45]],
  31: [leafydragon],
  32: [electriceel, [1.7, 0.45]],
  33: [treasurechest],
  34: [shark, head],
  35: [manta, [1.4, 0.2]],
  36: [crocodile, [1.8, 0.5]],
  37: [grouper],
  38: [hammerhead],
  39: [goldstar],
  40: [jewelturtle],
  41: [pearllobster],
  42: [jadescorpion],
  43: [lanternray],
  44: [anglerfish],
  45: [narwhal, [1.5, 0.2]],
  46: [dragonfish, head],
  52: [humpback, head],
  54: [dragongirl, [1.5, 0, 0.25]],
  55: [greatHammerhead, head],
  56: [stormlion, [1.7, 0.36, 0.24]],
  57: [treasurechest, [1.25, 0, 0]],
  58: [dragonking, [1.7, 0, 0.35]],
  59: [plesiosaur, [1.5, 0.3, 0.3]],
  70: [weibing, [1.45, 0, 0.3]],
  71: [tuteng],
  80: [whitetiger, [1.6, 0.4, 0.25]],
  91: [greatOctopus],
  92: [templeturtle],
  115: [marshalpig],
  116: [marshalpig, [1.7, 0, 0.28]],
  200: [longshendaj],
  210: [haixiang],
  310: [fallenangel, bust],
  311: [kun],
  312: [hippocampus],
  313: [goldenpig],
  316: [kingclown],
  317: [royaltang],
  318: [duck],
  319: [colourtoad],
  320: [zhinv, [1.7, 0, 0.35]],
  330: [yuebing],
  340: [moonlady, [1.7, 0, 0.35]],
  350: [dolphin, head],
  351: [orca, head],
  412: [mermaid, [1.9, 0, 0.35]],
  413: [krakenling],
  414: [phoenixlionfish],
  415: [greatNarwhal, [1.5, 0.2]],
  416: [penguin],
  418: [clockwork],
  500: [danyao],
  550: [mhxy],
  600: [longnv1, bust],
  610: [longnv2, bust],
  620: [longnv3, bust],
  651: [shrimpspear, [1.4, 0, 0.1]],
  652: [shrimpshield, [1.4, 0, 0.1]],
  653: [shrimpglaive, [1.4, 0, 0.1]],
  654: [shrimpbanner, [1.4, 0, 0.1]],
  655: [crabhammer],
  656: [crabaxe],
  657: [crabdrum],
  658: [crabshield],
  659: [sharkking, [1.7, 0, 0.38]],
  660: [pufferking, [1.7, 0, 0.38]],
  661: [koiking, [1.7, 0, 0.38]],
  662: [octopusking, [1.7, 0, 0.38]],
  663: [turtleguardian, [1.7, 0, 0.38]],
  664: [lionfishguardian, [1.7, 0, 0.38]],
  700: [chuzi],
  750: [jokerfish],
  800: [zpy],
  920: [yqs],
  1100: [kulou, bust],
  1121: [kulou, bust],
  1200: [niu, [1.6, 0.4, 0.25]],
  1300: [jubaopen],
  1400: [ns1Lv, [1.6, 0.4, 0.25]],
  1410: [ns1Lan, [1.6, 0.4, 0.25]],
  1420: [ns1Zi, [1.6, 0.4, 0.25]],
  1430: [ns2Hui, [1.6, 0.4, 0.25]],
  1440: [ns2Zi, [1.6, 0.4, 0.25]],
  1450: [ns2Hong, [1.6, 0.4, 0.25]],
  1550: [niumowang, [1.6, 0, 0.3]],
  1810: [fishDragon, [1.5, 0.2, 0.4]],
  2000: [yqs],
  4000: [niumowang, [1.6, 0, 0.3]],
  4200: [bajie2, [1.6, 0, 0.32]],
  4300: [wukong, [1.5, 0, 0.2]],
  4500: [zdjl, bust],
  5000: [bombfish],
  6000: [mermaidqueen, [1.7, 0, 0.35]],
  6001: [huofenghuang, [1.8, 0.45, 0.35]],
  6010: [bingfenghuang, [1.8, 0.4, 0.2]],
  6100: [whitetiger, [1.6, 0.4, 0.25]],
  6200: [xw, [1.6, 0.55, 0]],
  6210: [porcupine],
  6220: [unicorn],
  6230: [pig],
  6240: [ox],
  6250: [bat],
  6260: [swallow],
  6270: [rat],
};
